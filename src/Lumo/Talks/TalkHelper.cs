using System.Xml.Linq;

namespace Lumo.Talks;

/// <summary>Writes what talks have in common.</summary>
public static class TalkHelper
{
    /// <summary>Appends the scripts under a comment, and answers their element. An empty list is written too, for it is not the same as none.</summary>
    public static XElement? CreateTalkScriptNodes(XElement parent, string name, TalkScript[]? scripts, string comment)
    {
        if (scripts is null)
            return null;
        XMLHelper.AddComment(parent, comment);
        var node = new XElement(name);
        foreach (var script in scripts)
            XMLHelper.CreateTextOrCDataNode(node, "script", script.ToString());
        parent.Add(node);
        return node;
    }

    internal static void AddID(this XElement node, string name, NamespaceID? id)
    {
        if (NamespaceID.IsValid(id))
            node.Add(new XAttribute(name, id));
    }

    internal static void AddText(this XElement node, string name, string? text)
    {
        if (!string.IsNullOrEmpty(text))
            node.Add(new XAttribute(name, text));
    }
}
