/*
 * Reads an animator parameter from XML, taking the type from the element's name and the starting
 * value from its value attribute. Only the field that matches Type is filled; the others keep
 * their defaults.
 */
using System.Xml.Linq;

namespace Lumo.Metas;

/// <summary>A value that a model's animators begin with.</summary>
public sealed record AnimatorParameter(string Name, AnimatorParameterType Type, bool BoolValue = false, int IntValue = 0, float FloatValue = 0)
{
    public static AnimatorParameter? FromXmlNode(XElement node, string defaultNsp)
    {
        if (!node.TryGetAttributeName("name", "The Name of an AnimatorParameter is invalid.", out var name))
            return null;
        // For example, an int element with value 3 gives IntValue 3, and without a value 0.
        switch (node.Name.LocalName)
        {
            case "trigger":
                // A trigger carries no starting value, so a value attribute is not read.
                return new AnimatorParameter(name, AnimatorParameterType.Trigger);
            case "bool":
                return new AnimatorParameter(name, AnimatorParameterType.Bool, BoolValue: node.GetAttributeBool("value") ?? false);
            case "int":
                return new AnimatorParameter(name, AnimatorParameterType.Int, IntValue: node.GetAttributeInt("value") ?? 0);
            case "float":
                return new AnimatorParameter(name, AnimatorParameterType.Float, FloatValue: node.GetAttributeFloat("value") ?? 0);
            default:
                // An unknown element name is reported on the node and gives null.
                node.Fail(new InvalidOperationException($"Could not create an AnimatorParameter with type {node.Name.LocalName}."));
                return null;
        }
    }
}
