using System.Xml.Linq;
using Lumo.Metas;

namespace Lumo.IO;

public static partial class XMLHelper
{
    /// <summary>Applies the element's edits of a behaviour list, and the behaviours' own properties.</summary>
    public static void LoadBehavioursFromNode(
        XElement? node, string defaultNsp, string region, List<BehaviourItem> behaviours, Dictionary<string, object?> target)
    {
        foreach (var child in node?.GetChildren("behaviour", "properties") ?? [])
        {
            if (child.Name.LocalName == "behaviour")
                OperateBehaviourList(child, behaviours, defaultNsp);
            else
                LoadBehaviourProperties(child, target, region, defaultNsp);
        }
    }

    public static void OperateBehaviourList(XElement node, List<BehaviourItem> behaviours, string defaultNsp)
    {
        if (EntityBehaviourItem.FromXmlNode(node, defaultNsp) is not { } edit)
            return;
        var id = edit.ID;
        var item = new BehaviourItem(id, edit.Priority);
        switch (edit.Operator)
        {
            case BehaviourOperator.Add when behaviours.Exists(b => b.id == id):
                node.LogWarning($"Trying to add behaviour {id} to the list which already has this.");
                break;
            case BehaviourOperator.Add:
                behaviours.Add(item);
                break;
            case BehaviourOperator.Remove:
                var removed = behaviours.FindIndex(b => b.id == id);
                if (removed >= 0)
                    behaviours.RemoveAt(removed);
                else
                    node.LogWarning($"Cannot find behaviour {id} to remove.");
                break;
            case BehaviourOperator.Replace when edit.SourceID is null:
                node.LogWarning($"Failed to replace behaviour to {id}, the behaviour id to replace is invalid.");
                break;
            case BehaviourOperator.Replace:
                var replaced = behaviours.FindIndex(b => b.id == edit.SourceID);
                if (replaced >= 0)
                    behaviours[replaced] = item;
                else
                    node.LogWarning($"Failed to replace behaviour {edit.SourceID} to {id}, cannot find the behaviour to replace.");
                break;
        }
    }

    /// <summary>Adds the properties of the behaviour that the element names.</summary>
    public static void LoadBehaviourProperties(XElement node, Dictionary<string, object?> target, string region, string defaultNsp)
    {
        if (node.GetAttributeNamespaceID("behaviour", defaultNsp) is not { } behaviour)
        {
            node.ReportMistake("names no behaviour");
            return;
        }
        foreach (var (name, value) in ToPropertyDictionary(node, defaultNsp))
        {
            var fullName = PropertyKeyHelper.CombineFullName(behaviour.SpaceName, region, behaviour.Path, name);
            node.NoteProperty(name, fullName);
            target[fullName] = value;
        }
    }

    /// <summary>Loads a template on top of its parents, from the root of the chain down.</summary>
    public static void LoadTemplatePropertiesFromNode(
        XElement template, string defaultNsp, XElement templates, string behaviourRegion, string propertyRegion,
        List<BehaviourItem> behaviours, Dictionary<string, object?> target)
    {
        Stack<XElement> chain = [];
        for (var next = template; next is not null; next = GetParentTemplate(next, templates))
        {
            if (chain.Contains(next))
            {
                template.LogError($"The template {template.Name.LocalName} leads back to {next.Name.LocalName} through its parents.");
                break;
            }
            chain.Push(next);
        }
        foreach (var node in chain)
        {
            LoadBehavioursFromNode(node.GetChild("behaviours"), defaultNsp, behaviourRegion, behaviours, target);
            LoadPropertiesFromNode(node.GetChild("properties"), defaultNsp, propertyRegion, target);
        }
    }

    /// <summary>Adds the template's behaviours, and those of its properties that are not there yet.</summary>
    public static void LoadBehavioursAndPropertiesFromTemplate(
        string defaultNsp, string region, IMetaTemplate template, List<BehaviourItem> behaviours, Dictionary<string, object?> target)
    {
        behaviours.AddRange(template.GetBehaviours());
        foreach (var (name, value) in template.GetProperties())
            target.TryAdd(name, value);
    }

    private static XElement? GetParentTemplate(XElement template, XElement templates)
    {
        var name = template.GetAttribute("parent");
        if (string.IsNullOrEmpty(name))
            return null;
        var parent = templates.GetChild(name);
        if (parent is null)
            template.ReportMistake($"there is no template {name}");
        return parent;
    }
}
