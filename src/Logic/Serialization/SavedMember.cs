using System.Reflection;
using MongoDB.Bson.Serialization;

namespace Lumo.Logic.Serialization;

/// <summary>A member of a saved class, and the element that holds it.</summary>
internal class SavedMember(BsonMemberMap layout)
{
    // A plain property is only a name for the field behind it, which can be reached without compiling a call.
    private readonly FieldInfo? field = layout.MemberInfo as FieldInfo
        ?? layout.MemberInfo.DeclaringType!.GetField($"<{layout.MemberName}>k__BackingField", BindingFlags.Instance | BindingFlags.NonPublic);
    private readonly bool isReadOnly = layout.IsReadOnly;

    public string Name { get; } = layout.ElementName;

    public void Write(BsonSerializationContext context, object owner)
    {
        var value = field is null ? layout.Getter(owner) : field.GetValue(owner);
        if (!layout.ShouldSerialize(owner, value))
            return;
        context.Writer.WriteName(Name);
        layout.GetSerializer().Serialize(context, value);
    }

    public void Read(BsonDeserializationContext context, object owner)
    {
        if (isReadOnly)
        {
            context.Reader.SkipValue();
            return;
        }
        try
        {
            Set(owner, layout.GetSerializer().Deserialize(context));
        }
        catch (Exception exception)
        {
            throw new FormatException($"{layout.MemberName} of a {layout.ClassMap.ClassType} cannot be read: {exception.Message}", exception);
        }
    }

    /// <summary>Back to the value that is left out of the text.</summary>
    public void Clear(object owner)
    {
        if (layout.IsDefaultValueSpecified && !isReadOnly)
            Set(owner, layout.DefaultValue);
    }

    private void Set(object owner, object? value)
    {
        if (field is null)
            layout.Setter(owner, value);
        else
            field.SetValue(owner, value);
    }
}
