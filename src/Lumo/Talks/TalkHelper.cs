using System.Xml.Linq;

namespace Lumo.Talks;

/// <summary>Starts talks, and writes what they have in common.</summary>
public static class TalkHelper
{
    /// <summary>Tells it, or only does what lasts of it for players who skip all talks.</summary>
    public static void SimpleStartTalk(
        this TalkController controller, NamespaceID id, int section, float delay = 0, Action? onSkipped = null, Action? onStarted = null, Action? onEnd = null)
    {
        if (controller.WillSkipTalk(id, section))
        {
            controller.AutoSkipTalks(id, section, onSkipped + onEnd);
            return;
        }
        onStarted?.Invoke();
        controller.StartTalk(id, section, delay, onEnd);
    }

    public static async Task<TalkResult> SimpleStartTalkAsync(
        this TalkController controller, NamespaceID id, int section, float delay = 0, Action? onStarted = null)
    {
        if (controller.WillSkipTalk(id, section))
        {
            await controller.AutoSkipTalksAsync(id, section);
            return TalkResult.Skipped;
        }
        onStarted?.Invoke();
        await controller.StartTalkAsync(id, section, delay);
        return TalkResult.Started;
    }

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
