/*
 * Holds one line of a talk with its speaker, sounds, portrait and scripts, and carries it between
 * XML and memory. FromXmlNode and ToXmlNode mirror each other, and TalkSection calls them for each
 * of its sentences. Scripts come from child elements only, and stay null where the child is
 * missing.
 */
using System.Xml.Linq;

namespace Lumo.Talks;

/// <summary>What somebody says in one breath.</summary>
public sealed class TalkSentence
{
    /// <summary>
    /// One string with \n between the lines; in XML each line has a text element of its own.
    /// </summary>
    public required string text { get; init; }
    /// <summary>A remark for readers of the archive.</summary>
    public string? description { get; init; }
    public NamespaceID? speaker { get; init; }
    /// <summary>In place of the speaker's own name.</summary>
    public string? speakerName { get; init; }
    public NamespaceID[] sounds { get; init; } = [];
    /// <summary>The portrait that the speaker changes to.</summary>
    public NamespaceID? variant { get; init; }
    public TalkScript[]? startScripts { get; init; }
    public TalkScript[]? clickScripts { get; init; }

    /// <summary>
    /// The text children "a" and "b" become "a\nb"; without any, the text is empty.
    /// </summary>
    public static TalkSentence FromXmlNode(XElement node, string defaultNsp) => new()
    {
        text = node.GetChildren("text").Select(XMLHelper.GetInnerText).Aggregate(string.Empty, (all, line) => all.Length == 0 ? line : $"{all}\n{line}"),
        description = node.GetAttribute("description"),
        speaker = node.GetAttributeNamespaceID("speaker", defaultNsp),
        speakerName = node.GetAttribute("speakerName"),
        sounds = node.GetAttributeNamespaceIDArray("sounds", defaultNsp) ?? [],
        variant = node.GetAttributeNamespaceID("variant", defaultNsp),
        startScripts = node.GetChild("onStart") is { } start ? TalkScript.FromArrayXmlNode(start) : null,
        clickScripts = node.GetChild("onClick") is { } click ? TalkScript.FromArrayXmlNode(click) : null,
    };

    /// <summary>
    /// A null or empty speakerName falls back to the speaker's id. Either way the name goes through
    /// GetCharacterName, so speakerName is not shown just as it was written.
    /// </summary>
    public string GetSpeakerName(MainManager main) =>
        string.IsNullOrEmpty(speakerName) ? main.ResourceManager.GetCharacterName(speaker) : main.ResourceManager.GetCharacterName(speakerName);

    public XElement ToXmlNode()
    {
        var node = new XElement("sentence");
        node.AddID("speaker", speaker);
        node.AddText("speakerName", speakerName);
        node.AddText("description", description);
        // Two sounds go out as one text, "a;b".
        node.AddText("sounds", string.Join<NamespaceID>(';', sounds));
        node.AddID("variant", variant);
        TalkHelper.CreateTalkScriptNodes(node, "onStart", startScripts, "语句开始脚本");
        // Splitting an empty text still gives one empty line, so the loop runs at least once.
        foreach (var line in text.Split('\n'))
            XMLHelper.CreateTextOrCDataNode(node, "text", line);
        TalkHelper.CreateTalkScriptNodes(node, "onClick", clickScripts, "语句点击脚本");
        return node;
    }
}
