/*
 * Reads the content ID and the command block flag from the model, on Init and in every frame, and
 * keeps the last pair to tell when a card must be drawn anew. Of the standalone and mobile
 * objects, only those of the current layout are active.
 */
using Lumo.Platform.Scenes;

namespace Lumo.Models.Components;

/// <summary>Shows the blueprint that lies there, as the player's cards look.</summary>
public sealed class BlueprintPickupSetter : ModelComponent
{
    public SceneObject? colliderStandalone;
    public SceneObject? colliderMobile;
    public BlueprintSprite? blueprintSpriteStandalone;
    public BlueprintSprite? blueprintSpriteMobile;

    private NamespaceID? lastID;
    private bool lastCommandBlock;

    public override void Init() => UpdateCard();
    public override void UpdateFrame(float deltaTime) => UpdateCard();

    private void UpdateCard()
    {
        if (Model is null)
            return;
        var isMobile = Main.UseMobileLayout();
        var id = Model.GetProperty<NamespaceID>("ContentID");
        var isCommandBlock = Model.GetProperty<bool>("CommandBlock");
        // View data is fetched only on a change, since this runs every frame. The fields start as
        // null and false, so a model with just these values triggers no update.
        if (id != lastID || isCommandBlock != lastCommandBlock)
        {
            (lastID, lastCommandBlock) = (id, isCommandBlock);
            (isMobile ? blueprintSpriteMobile : blueprintSpriteStandalone)?.UpdateView(Main.ResourceManager.GetBlueprintViewData(id, false, isCommandBlock));
        }
        blueprintSpriteStandalone?.Object.Active = !isMobile;
        colliderStandalone?.Active = !isMobile;
        blueprintSpriteMobile?.Object.Active = isMobile;
        colliderMobile?.Active = isMobile;
    }
}
