using System.Reflection;
using System.Reflection.Emit;

namespace Lumo.ContentCheck.Contract;

/// <summary>
/// Follows compiled code from call to call. Of a value it knows only where it comes from: a text, a static field, or what the caller
/// says of an argument. That is enough to see whom a rule talks to, and what it says.
/// </summary>
internal static class CompiledMethod
{
    private const BindingFlags DECLARED =
        BindingFlags.Instance | BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    private static readonly Dictionary<short, OpCode> codes =
        typeof(OpCodes).GetFields().Select(field => (OpCode)field.GetValue(null)!).ToDictionary(code => code.Value);

    /// <summary>All methods and constructors that a type declares itself.</summary>
    public static IEnumerable<MethodBase> AllOf(Type type) => type.GetMethods(DECLARED).Cast<MethodBase>().Concat(type.GetConstructors(DECLARED));

    /// <param name="arguments">What is known of each argument, "this" included.</param>
    /// <param name="called">Hears of each call with what is known of its arguments, and says what is known of the result.</param>
    /// <param name="loaded">Hears of each static field that is looked at.</param>
    /// <param name="handedOn">Hears of each method that others are given to call.</param>
    public static void Follow(
        MethodBase method, object?[] arguments, Func<MethodBase, object?[], object?> called,
        Action<FieldInfo>? loaded = null, Action<MethodBase>? handedOn = null)
    {
        if (method.GetMethodBody() is not { } body)
            return;
        var code = body.GetILAsByteArray()!;
        var locals = new object?[body.LocalVariables.Count];
        var typeArguments = method.DeclaringType is { IsGenericType: true } type ? type.GetGenericArguments() : null;
        var methodArguments = method.IsGenericMethod ? method.GetGenericArguments() : null;
        Stack<object?> stack = [];
        // What lies on the stack where a branch comes back to the straight way.
        Dictionary<int, object?[]> branches = [];

        for (var at = 0; at < code.Length;)
        {
            if (branches.Remove(at, out var left) && stack.Count < left.Length)
                stack = new(left);
            var instruction = codes[code[at] == 0xFE ? (short)(0xFE00 | code[at + 1]) : code[at]];
            at += instruction.Size;
            var operand = code.AsSpan(at, SizeOf(instruction, code, at));
            at += operand.Length;

            var name = instruction.Name!;
            if (name.StartsWith("ldarga", StringComparison.Ordinal) || name.StartsWith("ldloca", StringComparison.Ordinal))
                stack.Push(null);
            else if (name.StartsWith("ldarg", StringComparison.Ordinal))
                stack.Push(arguments.ElementAtOrDefault(PlaceOf(name, operand)));
            else if (name.StartsWith("ldloc", StringComparison.Ordinal))
                stack.Push(locals[PlaceOf(name, operand)]);
            else if (name.StartsWith("stloc", StringComparison.Ordinal))
                locals[PlaceOf(name, operand)] = Pop();
            else if (name == "dup")
                stack.Push(stack.Count > 0 ? stack.Peek() : null);
            else if (name == "ldstr")
                stack.Push(method.Module.ResolveString(BitConverter.ToInt32(operand)));
            else if (name == "ldsfld")
                Load(method.Module.ResolveField(BitConverter.ToInt32(operand), typeArguments, methodArguments)!);
            else if (instruction.OperandType == OperandType.InlineMethod && name is "call" or "callvirt" or "newobj")
                Call(method.Module.ResolveMethod(BitConverter.ToInt32(operand), typeArguments, methodArguments)!, isNew: name == "newobj");
            else
                PassOver(instruction, at, operand);
            if (name == "ldftn")
                handedOn?.Invoke(method.Module.ResolveMethod(BitConverter.ToInt32(operand), typeArguments, methodArguments)!);
        }

        void Load(FieldInfo field)
        {
            stack.Push(field);
            loaded?.Invoke(field);
        }

        object? Pop() => stack.TryPop(out var value) ? value : null;

        void Call(MethodBase target, bool isNew)
        {
            var given = new object?[target.GetParameters().Length + (target.IsStatic || isNew ? 0 : 1)];
            for (var i = given.Length - 1; i >= 0; i--)
                given[i] = Pop();
            var result = called(target, given);
            if (isNew || target is MethodInfo { ReturnType: var type } && type != typeof(void))
                stack.Push(result);
        }

        void PassOver(OpCode instruction, int next, ReadOnlySpan<byte> operand)
        {
            for (var i = CountOf(instruction.StackBehaviourPop); i > 0; i--)
                Pop();
            for (var i = CountOf(instruction.StackBehaviourPush); i > 0; i--)
                stack.Push(null);
            if (instruction.OperandType is OperandType.InlineBrTarget or OperandType.ShortInlineBrTarget)
                branches.TryAdd(next + (operand.Length == 1 ? (sbyte)operand[0] : BitConverter.ToInt32(operand)), [.. stack.Reverse()]);
            if (instruction.FlowControl is FlowControl.Branch or FlowControl.Return or FlowControl.Throw)
                stack.Clear();
        }
    }

    // "ldarg.1" says the place itself, "ldarg.s 4" after itself.
    private static int PlaceOf(string name, ReadOnlySpan<byte> operand) => operand.Length switch
    {
        0 => name[^1] - '0',
        1 => operand[0],
        _ => BitConverter.ToInt16(operand),
    };

    private static int SizeOf(OpCode instruction, byte[] code, int at) => instruction.OperandType switch
    {
        OperandType.InlineNone => 0,
        OperandType.ShortInlineBrTarget or OperandType.ShortInlineI or OperandType.ShortInlineVar => 1,
        OperandType.InlineVar => 2,
        OperandType.InlineI8 or OperandType.InlineR => 8,
        OperandType.InlineSwitch => 4 + 4 * BitConverter.ToInt32(code, at),
        _ => 4,
    };

    private static int CountOf(StackBehaviour behaviour) => behaviour switch
    {
        StackBehaviour.Pop0 or StackBehaviour.Push0 or StackBehaviour.Varpop or StackBehaviour.Varpush => 0,
        StackBehaviour.Push1_push1 => 2,
        _ when behaviour.ToString().StartsWith("Push", StringComparison.Ordinal) => 1,
        // A name for each value, as in "Popref_popi".
        _ => behaviour.ToString().Split('_').Length,
    };
}
