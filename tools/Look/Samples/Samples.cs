using Lumo.Platform.Scenes;
using Lumo.View.Almanac;
using Lumo.View.Arcade;
using Lumo.View.Archives;
using Lumo.View.Choosing;
using Lumo.View.Dialogs;
using Lumo.View.Dialogs.Options;
using Lumo.View.Levels;
using Lumo.View.Maps;
using Lumo.View.MusicRoom;
using Lumo.View.Store;
using Lumo.View.Talks;
using Lumo.View.Tooltips;

namespace Lumo.Look.Samples;

/// <summary>Views show nothing by themselves: here they are told something, as the game would.</summary>
internal static class Samples
{
    public static void Fill(Stage stage, SceneObject root)
    {
        Each<LevelUI>(root, ui => LevelSamples.Fill(stage, ui));
        Each<LevelUIPreset>(root, preset => LevelSamples.Fill(stage, preset));
        Each<LevelUIBlueprintChoose>(root, choose => LevelSamples.Fill(stage, choose));
        Each<CustomDialog>(root, dialog => dialog.SetDialog("删除存档", "真的要删掉“小灯”吗？\n删掉的东西找不回来。", ["删掉它", "还是算了", "先导出"], null));
        Each<InputNameDialog>(root, dialog => dialog.SetErrorMessage("这个名字已经有人用了。"));
        Each<LanguageDialog>(root, dialog => dialog.SetLanguages(["简体中文", "English"]));
        Each<UserManageList>(root, list =>
        {
            list.UpdateUsers([new("小灯", Color.Black), new("阿发条", Color.Black), new("夜猫子", new(1, 0, 0))]);
            list.SelectUser(0);
        });
        Each<OptionsDialog>(root, OptionSamples.Fill);
        Each<AlmanacUI>(root, ui => PageSamples.Fill(stage, ui));
        Each<ArcadeUI>(root, ui => PageSamples.Fill(stage, ui));
        Each<MusicRoomUI>(root, PageSamples.Fill);
        Each<ArchiveUI>(root, ui => PageSamples.Fill(stage, ui));
        Each<StoreUI>(root, ui => PageSamples.Fill(stage, ui));
        Each<MapUI>(root, ui => MapSamples.Fill(stage, ui));
        Each<TalkUI>(root, ui => TalkSamples.Fill(stage, ui));
        Each<Tooltip>(root, tip => tip.SetContent(new("熔炉", "能量不够！", "每隔一会儿就吐出一滴<color=#F9B934>光油</color>。")));
        Each<PauseDialog>(root, dialog => dialog.SetPausedImage(stage.Art.Get("pause/nap")));
        Each<GameOverDialog>(root, dialog => dialog.SetMessage("它们进了屋子，钻进了你的被窝。\n现在谁也睡不着了。"));
        Each<LevelErrorLoadingDialog>(root, dialog => dialog.SetDescription("加载关卡失败，出现错误：存档里缺少字段“waves”。"));
    }

    private static void Each<T>(SceneObject root, Action<T> fill) where T : class
    {
        var found = new List<T>();
        root.GetAllInChildren(found, true);
        found.ForEach(fill);
    }
}
