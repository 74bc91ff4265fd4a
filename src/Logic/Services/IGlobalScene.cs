namespace Lumo.Logic.Services;

/// <summary>Moves the player between the pages of the game.</summary>
public interface IGlobalScene
{
    void GotoMapOrMainmenu();
    void GotoMainmenu();
    void GotoMap(NamespaceID mapID);
    void GotoStore(Action? backAction, bool showTalks);
    Task GotoLevelRoutine();
    Task GotoChapterTransitionRoutine(NamespaceID chapterID, bool end);
    void HideChapterTransition();
    void HidePages();
    void OpenCreditsPanel();
    void OpenKeybindingPanel();
    void FadeScreenCoverColor(Color target, float duration);
    void SetScreenCoverColor(Color value);
}
