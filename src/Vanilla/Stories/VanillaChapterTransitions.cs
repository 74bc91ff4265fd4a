/*
 * Names the chapter titles and plays the ways through them as coroutines, which do their work only
 * while something runs them. TransitionToLevel fades out the page and the music, then hands over
 * to TransitionTalkToLevel, which shows the title, loads the level and starts it. TransitionToMap
 * shows the title and ends on a map. Each uses the one screen cover to hide the change of scene,
 * so two of them must not overlap.
 */
using System.Collections;

namespace Lumo.Vanilla.Stories;

/// <summary>The titles between the chapters, and the ways from one to the next.</summary>
public static class VanillaChapterTransitions
{
    public static readonly NamespaceID halloween = Get("halloween");
    public static readonly NamespaceID dream = Get("dream");
    public static readonly NamespaceID castle = Get("castle");
    public static readonly NamespaceID mausoleum = Get("mausoleum");
    public static readonly NamespaceID ship = Get("ship");
    public static readonly NamespaceID palace = Get("palace");

    private const float PAUSE = 2;

    public static NamespaceID Get(string name) => new(VanillaMod.spaceName, name);

    /// <summary>From a page outside any level.</summary>
    public static IEnumerator TransitionToLevel(NamespaceID transitionID, NamespaceID areaID, NamespaceID stageID)
    {
        // The cover starts clear, so that the page is seen to darken; the pause gives both fades
        // time before the next routine stops the music and sets the cover to black.
        Global.Music.StartFade(0, 2);
        Global.Scene.SetScreenCoverColor(Color.Clear);
        Global.Scene.FadeScreenCoverColor(Color.Black, 1);
        yield return new WaitSeconds(PAUSE);
        yield return TransitionTalkToLevel(transitionID, areaID, stageID);
    }

    /// <summary>From the end of a talk.</summary>
    public static IEnumerator TransitionTalkToLevel(NamespaceID transitionID, NamespaceID areaID, NamespaceID stageID)
    {
        var music = Global.Music;
        var scene = Global.Scene;
        var levels = Global.Level;
        music.Stop();
        scene.SetScreenCoverColor(Color.Black);
        scene.FadeScreenCoverColor(Color.Clear, 0.5f);
        yield return scene.GotoChapterTransitionRoutine(transitionID, false);
        // The cover is black before the level loads and stays so through the pause, so the change
        // behind it is not seen.
        scene.SetScreenCoverColor(Color.Black);
        yield return scene.GotoLevelRoutine();
        yield return new WaitSeconds(PAUSE);
        scene.FadeScreenCoverColor(Color.Clear, 1);
        // Undoes the fade to 0 in TransitionToLevel, or the level would begin at that volume. No
        // yield follows, so the level is set up and the title hidden in one go.
        music.SetVolume(1);
        levels.InitLevel(areaID, stageID, 1, LevelExitTarget.MapOrMainmenu);
        scene.HideChapterTransition();
    }

    /// <summary>After the last level of a chapter.</summary>
    public static IEnumerator TransitionToMap(NamespaceID transitionID, NamespaceID mapID, bool end)
    {
        var music = Global.Music;
        var scene = Global.Scene;
        scene.SetScreenCoverColor(Color.Black);
        scene.FadeScreenCoverColor(Color.Clear, 0.5f);
        yield return scene.GotoChapterTransitionRoutine(transitionID, end);
        music.StartFade(0, 1);
        yield return new WaitSeconds(PAUSE);
        // The volume is restored after the pause and before GotoMap, so the map does not inherit
        // the fade to 0.
        music.SetVolume(1);
        scene.SetScreenCoverColor(Color.Black);
        scene.FadeScreenCoverColor(Color.Clear, 1);
        scene.HideChapterTransition();
        scene.GotoMap(mapID);
    }
}
