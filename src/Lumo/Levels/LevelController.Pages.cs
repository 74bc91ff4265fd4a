namespace Lumo.Levels;

// Pages that cover the level for a while.
public sealed partial class LevelController
{
    private bool isOpeningAlmanac;
    private bool isOpeningStore;

    public bool IsOpeningAlmanac() => isOpeningAlmanac;
    public bool IsOpeningStore() => isOpeningStore;
    public bool IsOpeningExtraScene() => isOpeningAlmanac || isOpeningStore;

    public void OpenAlmanac()
    {
        isOpeningAlmanac = true;
        CameraRig.cameraRoot!.Active = false;
        Main.Scene.DisplayAlmanac(() =>
        {
            isOpeningAlmanac = false;
            ReturnToLevel();
        });
    }

    public void OpenStore()
    {
        isOpeningStore = true;
        CameraRig.cameraRoot!.Active = false;
        Main.Scene.DisplayStore(() =>
        {
            isOpeningStore = false;
            level.UpdatePersistentLevelUnlocks();
            BlueprintChoosePart.Refresh(Main.SaveManager.GetUnlockedContraptions());
            ReturnToLevel();
        }, false);
    }

    public void OpenEnemyAlmanac(NamespaceID enemyID)
    {
        OpenAlmanac();
        Main.Scene.DisplayEnemyAlmanac(enemyID);
    }

    private void ReturnToLevel()
    {
        Main.Scene.HidePages();
        CameraRig.cameraRoot!.Active = true;
        if (!Main.MusicManager.IsPlaying(LogicMusicID.choosing))
            Main.MusicManager.Play(LogicMusicID.choosing);
    }
}
