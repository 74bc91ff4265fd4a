/*
 * Gathers four kinds of blueprint data from one XML element: options, entities, errors and card
 * styles. FromXmlNode makes one list for each kind, walks the matching sections and lets a Load
 * method append to that list, then copies the lists into arrays. The Load methods keep no state,
 * so they can also extend a list the caller already holds.
 */
using System.Xml.Linq;

namespace Lumo.Metas;

/// <summary>The blueprints of a mod that are not made in code, and how blueprint cards look.</summary>
public sealed class BlueprintMetaList
{
    public required BlueprintOptionMeta[] Options { get; init; }
    public required BlueprintEntityMeta[] Entities { get; init; }
    public required BlueprintErrorMeta[] Errors { get; init; }
    public required BlueprintStyleMeta[] Styles { get; init; }

    public static BlueprintMetaList FromXmlNode(string modNamespace, XElement node, string defaultNsp)
    {
        List<BlueprintOptionMeta> options = [];
        List<BlueprintErrorMeta> errors = [];
        List<BlueprintEntityMeta> entities = [];
        List<BlueprintStyleMeta> styles = [];
        // A section may occur more than once, and its entries are appended to those found before:
        // two options sections with 2 and 3 usable entries give 5 options. A kind without a
        // section ends as an empty array.
        foreach (var section in node.GetChildren("options"))
            LoadOptions(modNamespace, section, options, defaultNsp);
        foreach (var section in node.GetChildren("errors"))
            LoadErrors(section, errors, defaultNsp);
        foreach (var section in node.GetChildren("entities"))
            LoadEntities(modNamespace, section, entities, defaultNsp);
        foreach (var section in node.GetChildren("styles"))
            LoadStyles(section, styles, defaultNsp);
        return new BlueprintMetaList { Options = [.. options], Entities = [.. entities], Errors = [.. errors], Styles = [.. styles] };
    }

    /// <summary>
    /// The mod's namespace goes along for the icon's default picture; errors and styles have no
    /// such icon and do without it.
    /// </summary>
    public static void LoadOptions(string modNamespace, XElement node, List<BlueprintOptionMeta> options, string defaultNsp) =>
        options.AddRange(node.GetChildren("option").ReadEach(n => BlueprintOptionMeta.FromXmlNode(modNamespace, n, defaultNsp)));

    public static void LoadErrors(XElement node, List<BlueprintErrorMeta> errors, string defaultNsp) =>
        errors.AddRange(node.GetChildren("error").ReadEach(n => BlueprintErrorMeta.FromXmlNode(n, defaultNsp)));

    public static void LoadEntities(string modNamespace, XElement node, List<BlueprintEntityMeta> entities, string defaultNsp) =>
        entities.AddRange(node.GetChildren("entity").ReadEach(n => BlueprintEntityMeta.FromXmlNode(modNamespace, n, defaultNsp)));

    public static void LoadStyles(XElement node, List<BlueprintStyleMeta> styles, string defaultNsp) =>
        styles.AddRange(node.GetChildren("style").ReadEach(n => BlueprintStyleMeta.FromXmlNode(n, defaultNsp)));
}
