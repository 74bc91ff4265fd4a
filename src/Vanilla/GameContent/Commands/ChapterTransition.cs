namespace Lumo.Vanilla.GameContent.Commands;

/// <summary>Turns the sky to a chapter.</summary>
[AutoCommandDefinition(VanillaCommandNames.chapterTransition)]
public class ChapterTransition(string nsp, string name) : SceneCommand(nsp, name)
{
    public override void Invoke(string[] parameters)
    {
        RefuseInLevel();
        if (parameters[0] is not ("start" or "end"))
            return;
        Global.Music.Stop();
        var map = Global.Saves.GetLastMapID() ?? VanillaMapID.halloween;
        var chapter = NamespaceID.Parse(parameters[1], Global.BuiltinNamespace);
        Global.Game.StartCoroutine(VanillaChapterTransitions.TransitionToMap(chapter, map, parameters[0] == "end"));
    }
}
