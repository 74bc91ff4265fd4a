/*
 * Reads, writes and copies one member through typed delegates instead of reflection calls. The
 * getter is made with the object and the setter at its first use. Get and Set work with boxed
 * values, Copy moves a value between two owners, and GetNumbers and SetNumbers show a numeric
 * member as floats. TOwner has to be the class that declares the member, since the delegates are
 * bound to it.
 */
using System.Collections;
using System.Reflection;
using System.Reflection.Emit;
using System.Runtime.CompilerServices;

namespace Lumo.Platform.Templates;

/// <summary>A member with its types, so that neither copies nor animations box its values.</summary>
internal sealed class AuthoredMember<TOwner, T>(string name, MemberInfo member) : AuthoredMember(name, typeof(T)) where TOwner : class
{
    private static readonly bool isShared = IsShared(typeof(T));
    /// <summary>
    /// At 0 there is nothing to move as numbers, and GetNumbers and SetNumbers throw on an empty
    /// slice; look at NumberCount before calling them.
    /// </summary>
    private static readonly int numberCount =
        typeof(T) == typeof(float) || typeof(T) == typeof(int) || typeof(T) == typeof(bool) ? 1
        : typeof(T) == typeof(Vector2) ? 2
        : typeof(T) == typeof(Vector3) ? 3
        : typeof(T) == typeof(Vector4) || typeof(T) == typeof(Color) ? 4 : 0;

    private readonly Func<TOwner, T> get = MakeGetter(member);
    /// <summary>
    /// False for a property without a setter, whose list Set then fills in place.
    /// </summary>
    private readonly bool canSet = member is FieldInfo or PropertyInfo { SetMethod: not null };

    // Of most members all objects keep the first value, and making a setter takes longer than the rest.
    private Action<TOwner, T> Setter => field ??= MakeSetter(member);

    public override int NumberCount => numberCount;

    public override object? Get(object owner) => get((TOwner)owner);

    public override void Set(object owner, object? value)
    {
        if (canSet)
        {
            Setter((TOwner)owner, (T)value!);
            return;
        }
        // A list that is always there is filled.
        var list = (IList)get((TOwner)owner)!;
        // The list is emptied before value is read, so value must be a different list. Copy keeps
        // to this, because Twin makes a new one.
        list.Clear();
        foreach (var item in (IList)value!)
            list.Add(item);
    }

    public override void Copy(object from, object to)
    {
        var value = get((TOwner)from);
        // Types that are not shared are classes or interfaces, so passing the value as an object
        // boxes nothing. A copied list is a new object, never equals the one in the target, and so
        // gets written below.
        if (!isShared)
            value = (T)Twin(value)!;
        // Setting costs more than looking, and most members are as they came.
        if (EqualityComparer<T>.Default.Equals(value, get((TOwner)to)))
            return;
        if (canSet)
            Setter((TOwner)to, value);
        else
            Set(to, value);
    }

    public override void GetNumbers(object owner, Span<float> numbers)
    {
        // The type tests make sure that T is exactly the type that Unsafe.As reads it as. For
        // vectors and colours the slice throws if the span is too short, before anything is
        // written past its end.
        var value = get((TOwner)owner);
        if (typeof(T) == typeof(int))
            numbers[0] = Unsafe.As<T, int>(ref value);
        else if (typeof(T) == typeof(bool))
            numbers[0] = Unsafe.As<T, bool>(ref value) ? 1 : 0;
        else
            // The others are nothing but floats.
            Unsafe.WriteUnaligned(ref Unsafe.As<float, byte>(ref numbers[..numberCount][0]), value);
    }

    public override void SetNumbers(object owner, ReadOnlySpan<float> numbers)
    {
        T value;
        if (typeof(T) == typeof(int))
        {
            // Animated values fall between whole numbers. Halves go to the even neighbour, so 2.5
            // gives 2 and 3.5 gives 4.
            var number = (int)MathF.Round(numbers[0]);
            value = Unsafe.As<int, T>(ref number);
        }
        else if (typeof(T) == typeof(bool))
        {
            var flag = numbers[0] >= 0.5f;
            value = Unsafe.As<bool, T>(ref flag);
        }
        else
            value = Unsafe.ReadUnaligned<T>(ref Unsafe.As<float, byte>(ref Unsafe.AsRef(in numbers[..numberCount][0])));
        // An unchanged value is not written, so a property's setter does not run for it.
        if (!EqualityComparer<T>.Default.Equals(value, get((TOwner)owner)))
            Setter((TOwner)owner, value);
    }

    private static Func<TOwner, T> MakeGetter(MemberInfo member)
    {
        // The accessor itself becomes the delegate, with the owner as its first argument.
        if (member is PropertyInfo property)
            return property.GetMethod!.CreateDelegate<Func<TOwner, T>>();
        // A field has no accessor to bind to, so a small method that loads it is emitted. The last
        // argument skips visibility checks, which private fields need.
        var method = new DynamicMethod("get", typeof(T), [typeof(TOwner)], typeof(TOwner), true);
        var code = method.GetILGenerator();
        code.Emit(OpCodes.Ldarg_0);
        code.Emit(OpCodes.Ldfld, (FieldInfo)member);
        code.Emit(OpCodes.Ret);
        return method.CreateDelegate<Func<TOwner, T>>();
    }

    private static Action<TOwner, T> MakeSetter(MemberInfo member)
    {
        if (member is PropertyInfo property)
            return property.SetMethod!.CreateDelegate<Action<TOwner, T>>();
        var method = new DynamicMethod("set", null, [typeof(TOwner), typeof(T)], typeof(TOwner), true);
        var code = method.GetILGenerator();
        // Stfld expects the owner below the value on the stack, so the owner is loaded first.
        code.Emit(OpCodes.Ldarg_0);
        code.Emit(OpCodes.Ldarg_1);
        code.Emit(OpCodes.Stfld, (FieldInfo)member);
        code.Emit(OpCodes.Ret);
        return method.CreateDelegate<Action<TOwner, T>>();
    }
}
