/*
 * Holds one scene of a talk and carries it between XML and memory. FromXmlNode reads a section
 * element and lets each character and sentence read its own child, all with the same defaultNsp;
 * ToXmlNode builds the element again, with XML comments as headings for whoever edits the
 * document. The flags and the archive text are written only where they differ from what a missing
 * entry reads as, so names and defaults must stay the same in both methods.
 */
using System.Xml.Linq;

namespace Lumo.Talks;

/// <summary>A scene of a talk. Scripts that are nothing leave it to the usual ones; an empty list does nothing at all.</summary>
public sealed class TalkSection
{
    /// <summary>What the archive tells of it.</summary>
    public string archiveText { get; init; } = string.Empty;
    /// <summary>Whether players who skip all talks miss it.</summary>
    public bool canAutoSkip { get; init; } = true;
    /// <summary>
    /// Stands on the onSkip child, not on the section itself, so it reads as false where that child
    /// is missing, even if the skip scripts come from an attribute.
    /// </summary>
    public bool notUseSkipScriptsForAutoSkip { get; init; }
    public TalkScript[]? startScripts { get; init; }
    public TalkScript[]? autoSkipScripts { get; init; }
    public TalkScript[]? skipScripts { get; init; }
    public required TalkCharacter[] characters { get; init; }
    public required TalkSentence[] sentences { get; init; }

    public static TalkSection FromXmlNode(XElement node, string defaultNsp) => new()
    {
        archiveText = node.GetChild("text")?.GetInnerText() ?? string.Empty,
        canAutoSkip = node.GetAttributeBool("canAutoSkip") ?? true,
        notUseSkipScriptsForAutoSkip = node.GetChild("onSkip")?.GetAttributeBool("notForAutoSkip") ?? false,
        startScripts = ReadScripts(node, "onStart"),
        autoSkipScripts = ReadScripts(node, "onAutoSkip"),
        skipScripts = ReadScripts(node, "onSkip"),
        characters = (node.GetChild("characters")?.GetChildren() ?? []).ReadEach(n => TalkCharacter.FromXmlNode(n, defaultNsp)),
        sentences = [.. (node.GetChild("sentences")?.GetChildren() ?? []).Select(n => TalkSentence.FromXmlNode(n, defaultNsp))],
    };

    public XElement ToXmlNode()
    {
        var node = new XElement("section");
        // Only false needs writing, as a missing attribute reads as true.
        if (!canAutoSkip)
            node.Add(new XAttribute("canAutoSkip", bool.FalseString));
        TalkHelper.CreateTalkScriptNodes(node, "onStart", startScripts, "分段开始脚本");
        TalkHelper.CreateTalkScriptNodes(node, "onAutoSkip", autoSkipScripts, "分段自动跳过脚本");
        // The element is kept at hand because the flag below belongs on it; where there is none,
        // the flag is not written.
        var onSkip = TalkHelper.CreateTalkScriptNodes(node, "onSkip", skipScripts, "分段跳过脚本");
        if (notUseSkipScriptsForAutoSkip)
            onSkip?.Add(new XAttribute("notForAutoSkip", bool.TrueString));
        if (archiveText.Length > 0)
        {
            XMLHelper.AddComment(node, "对话档案文本");
            XMLHelper.CreateTextOrCDataNode(node, "text", archiveText);
        }
        XMLHelper.AddComment(node, "角色列表");
        node.Add(new XElement("characters", characters.Select(character => character.ToXmlNode())));
        XMLHelper.AddComment(node, "语句列表");
        // Before each sentence goes a comment with its place, counted from 0, so the second one
        // stands under 语句1.
        node.Add(new XElement("sentences", sentences.SelectMany((sentence, i) => new XNode[] { new XComment($"语句{i}"), sentence.ToXmlNode() })));
        return node;
    }

    /// <summary>From a child; in older documents, from an attribute.</summary>
    private static TalkScript[]? ReadScripts(XElement node, string name) =>
        node.GetChild(name) is { } child ? TalkScript.FromArrayXmlNode(child) : TalkScript.ParseArray(node.GetAttribute(name));
}
