/*
 * Opens a close view of the picture of the active misc entry, either a plain sprite or the
 * portrait of a character. OnZoomClick chooses between them, and both end in ShowSpriteZoom. For a
 * character zoomPortrait is kept so that the page buttons can change its variant, until StopZoom
 * disposes of it.
 */
using Lumo.View.Almanac;

namespace Lumo.Almanac;

// Pictures seen closely, and the many faces of those who talk.
public sealed partial class AlmanacController
{
    private const string ZOOM_HINT_MOUSE = "左键拖拽以移动视图；滚轮以缩放视图";
    private const string ZOOM_HINT_TOUCH = "单指拖拽以移动视图；双指拖拽以缩放视图";

    private int zoomIndex;
    private CharacterPortrait? zoomPortrait;

    public void StopZoom()
    {
        ui.StopZoom();
        zoomPortrait?.Dispose();
        // Null tells OnZoomPageButtonClick that there is no portrait to change, so a disposed one
        // must not stay here.
        zoomPortrait = null;
    }

    private static bool IsUnlocked(TalkCharacterVariant variant) => variant.unlock.IsNullOrMeetsConditions(Main.SaveManager);

    private void OnZoomClick(AlmanacPageType page)
    {
        if (page != AlmanacPageType.Miscs || Find(LogicAlmanacCategories.MISC, activeMiscEntryID) is not { } entry)
            return;
        // A character goes before a sprite if the entry has both.
        if (NamespaceID.IsValid(entry.picture?.character))
            ShowCharacterZoom(entry.picture.character);
        else if (Main.AlmanacManager.GetEntryPictureSprite(entry) is { } sprite)
            ShowSpriteZoom(sprite, false);
        Tap();
    }

    private void ShowCharacterZoom(NamespaceID characterID)
    {
        // Locked variants are left out. If none remain, or the character is unknown, no view
        // opens.
        var variants = Main.ResourceManager.GetCharacterMeta(characterID)?.variants.Where(IsUnlocked).ToArray() ?? [];
        if (variants.Length == 0)
            return;
        zoomPortrait = Main.TalkManager.CreateCharacterPortrait(variants[0]);
        ShowSpriteZoom(zoomPortrait.GetSprite(), variants.Length > 1);
    }

    private void ShowSpriteZoom(Sprite? sprite, bool canSwitchPage)
    {
        ui.SetZoomHintText(GetTranslatedString(CONTEXT, Main.InputManager.GetActivePointerType() == PointerTypes.TOUCH ? ZOOM_HINT_TOUCH : ZOOM_HINT_MOUSE));
        ui.SetZoomPageButtonsActive(canSwitchPage);
        ui.SetZoomSprite(sprite);
        ui.StartZoom();
        zoomIndex = 0;
    }

    private void OnZoomPageButtonClick(bool next)
    {
        if (zoomPortrait is null
            || Main.ResourceManager.GetCharacterMeta(Find(LogicAlmanacCategories.MISC, activeMiscEntryID)?.picture?.character) is not { } character)
            return;
        // Steps past locked variants and gives up after one round. With 1 and 2 of four locked,
        // next from 0 passes both and shows 3.
        for (var i = 0; i < character.variants.Count; i++)
        {
            zoomIndex = MathTool.CycleOffset(zoomIndex, next ? 1 : -1, character.variants.Count);
            if (!IsUnlocked(character.variants[zoomIndex]))
                continue;
            zoomPortrait.ChangeVariant(Main.TalkManager.GetPortraitViewData(character.variants[zoomIndex]));
            ui.SetZoomSprite(zoomPortrait.GetSprite());
            return;
        }
    }
}
