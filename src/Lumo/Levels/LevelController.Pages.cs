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
        cameraRoot!.Active = false;
        Scene.DisplayAlmanac(() =>
        {
            isOpeningAlmanac = false;
            ReturnToLevel();
        });
    }

    public void OpenStore()
    {
        isOpeningStore = true;
        cameraRoot!.Active = false;
        Scene.DisplayStore(() =>
        {
            isOpeningStore = false;
            level.UpdatePersistentLevelUnlocks();
            BlueprintChoosePart.Refresh(Saves.GetUnlockedContraptions());
            ReturnToLevel();
        }, false);
    }

    private void OpenEnemyAlmanac(NamespaceID enemyID)
    {
        OpenAlmanac();
        Scene.DisplayEnemyAlmanac(enemyID);
    }

    private void ReturnToLevel()
    {
        Scene.HidePages();
        cameraRoot!.Active = true;
        if (!Music.IsPlaying(LogicMusicID.choosing))
            Music.Play(LogicMusicID.choosing);
    }
}
