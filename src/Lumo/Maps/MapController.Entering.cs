using System.Collections;
using Lumo.Platform.Routines;

namespace Lumo.Maps;

// The way from the map into a stage.
public sealed partial class MapController
{
    private const string ERROR_AREA_NOT_EXISTS = "目标地点{0}不存在。";
    private const string ERROR_STAGE_NOT_EXISTS = "目标关卡{0}不存在。";
    private const float ENTERING_TIME = 1;

    public IEnumerator EnterLevel(NamespaceID? areaID, NamespaceID? stageID)
    {
        CancelDraggingView();
        if (!NamespaceID.IsValid(areaID) || Main.Game.GetAreaDefinition(areaID) is null)
        {
            ShowError(ERROR_AREA_NOT_EXISTS, areaID);
            yield break;
        }
        if (GetStageDefinition(stageID) is null)
        {
            ShowError(ERROR_STAGE_NOT_EXISTS, stageID);
            yield break;
        }

        ui.SetHintText(Translate(HINT_TEXT_ENTERING_LEVEL));
        ui.SetRaycastBlockerActive(true);
        Main.MusicManager.Stop();
        Main.SoundManager.Play2D(LogicSoundID.spring);
        yield return new WaitSeconds(ENTERING_TIME);
        yield return Main.CoroutineManager.ToCoroutine(GotoLevelAsync(areaID, stageID!));
    }

    public async Task GotoLevelAsync(NamespaceID areaID, NamespaceID stageID)
    {
        Main.SaveManager.SaveToFile();
        await Main.LevelManager.GotoLevelSceneAsync();
        Main.LevelManager.InitLevel(areaID, stageID);
        Hide();
    }

    private void OnMapButtonClick(int index)
    {
        if (GetStageID(index) is { } stage)
            Run(EnterLevel(GetStageArea(index) ?? mapMeta?.area, stage));
    }

    private void OnEndlessButtonClick() => Run(EnterLevel(mapMeta?.area, mapMeta?.endlessStage));

    private static void ShowError(string text, NamespaceID? id) =>
        Main.Scene.ShowDialogMessage(Translate(LogicStrings.ERROR), Translate(text, id));
}
