using Lumo.View.Almanac;
using Lumo.View.Arcade;
using Lumo.View.Archives;
using Lumo.View.MusicRoom;
using Lumo.View.Store;

namespace Lumo.Look.Samples;

/// <summary>Lists that have something in them.</summary>
internal static class PageSamples
{
    public static void Fill(Stage stage, ArcadeUI ui)
    {
        string[] names = ["breakout", "whack_a_ghost", "i_zombie", "mineclear", "unbreakable", "ufo_blitz", "heavy_weapon"];
        ui.SetMinigameItems([.. names.Select((name, i) => new ArcadeItemViewData(
            false, stage.Art.Get($"arcade/{name}"), i == 2 ? "最高连胜：\n7" : "", "打砖块", i < 3 ? stage.Art.Get("arcade/hard") : null, i != 4))]);
        ui.DisplayPage(ArcadeUI.ArcadePage.Minigame);
    }

    public static void Fill(Stage stage, AlmanacUI ui)
    {
        AlmanacEntryViewData[] cells = [.. ((string[])["tallow", "vesper", "dormouse"]).Select(name => new AlmanacEntryViewData(false, stage.Art.Get($"characters/{name}/face"), Color.White, default))];
        ui.SetMiscGroups([new("人物", cells), new("来访者", cells)]);
        ui.SetActiveMiscEntry(stage.Art.Get("characters/vesper/portrait"), "薇丝", "<color=#00007F>住在隔壁的发明家。</color>\n\n她说她的发明没有一样是危险的，只是有几样比较主动。", false, true);
        ui.DisplayPage(AlmanacPageType.Miscs);
    }

    public static void Fill(MusicRoomUI ui)
    {
        ui.UpdateList(["主菜单", "白天", "噩梦", "选卡"]);
        ui.SetSelectedItem(1);
        ui.UpdateInformation("白天", "来源：院子", "闹钟响之前还有一会儿。", "03:20");
        ui.SetMusicTime(0.4f, "01:20");
        ui.SetPlaying(true);
        ui.SetTrackButtonStyle(false);
    }

    public static void Fill(Stage stage, ArchiveUI ui)
    {
        ui.SetIndexTags([new("教学", false), new("第一章", true)]);
        ui.SetIndexTalks(["失眠的邻居", "星之碎片", "触发器"]);
        ui.UpdateDetails(new("失眠的邻居", stage.Art.Get("archive/halloween"), "4", "主菜单", "教学", [new("薇丝解释为什么院子里有人。", "<b>[薇丝]</b> 你醒着呢？太好了。不对，太糟了。\n<b>[薇丝]</b> 他们倒不坏。他们只是想要你的床。")]));
        ui.DisplayPage(stage.Time > 0 ? ArchiveUI.Page.Details : ArchiveUI.Page.Index);
    }

    public static void Fill(Stage stage, StoreUI ui)
    {
        string[] names = ["candle", "blueprint_slots", "artifact_slots", "starshard_slots", "obsidian_first_aid"];
        ui.SetProducts([.. names.Select((name, i) => new ProductItemViewData { icon = stage.Art.Get($"store/{name}"), text = i == 3 ? "<color=red>售罄</color>" : "多一格蓝图", price = "5,000", interactable = i != 3 })]);
        ui.SetPageNumber("1/2");
        ui.SetMoney("12,345");
        ui.ShowTalk("薇丝还欠我三个齿轮。你要是见到她，就说是四个。");
    }
}
