using System.Reflection;
using MongoDB.Bson.Serialization;
using MongoDB.Bson.Serialization.Attributes;
using MongoDB.Bson.Serialization.Conventions;

namespace Lumo.Logic.Serialization;

/// <summary>The short layout: all fields and no properties, without those that have their type's default.</summary>
public class CustomClassMapConvention : IClassMapConvention
{
    public string Name => "FieldOnlyClassMapConvention";

    public void Apply(BsonClassMap classMap)
    {
        foreach (var member in classMap.DeclaredMemberMaps.Where(member => member.MemberInfo is PropertyInfo).ToArray())
            classMap.UnmapMember(member.MemberInfo);
        foreach (var field in SavedClasses.FieldsOf(classMap.ClassType))
        {
            if (field.IsDefined(typeof(NonSerializedAttribute)) || field.IsDefined(typeof(BsonIgnoreAttribute)))
                continue;
            var member = classMap.MapMember(field);
            if (field.FieldType.IsValueType)
                member.SetDefaultValue(Activator.CreateInstance(field.FieldType)).SetIgnoreIfDefault(true);
            else
                member.SetDefaultValue((object?)null).SetIgnoreIfNull(true);
        }
    }
}
