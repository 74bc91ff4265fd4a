/*
 * Turns a character variant into view data and makes portraits by copying a template object. The
 * overload that takes a variant first makes a bare portrait and then applies the view data to it.
 */
using Lumo.Platform.Scenes;
using Lumo.View.Talks;

namespace Lumo.Talks;

/// <summary>Makes the portraits of those who talk.</summary>
public sealed class TalkManager : GameComponent
{
    public SceneObject? portraitRoot;
    public CharacterPortraitComponent? portraitTemplate;

    /// <summary>
    /// The vertical position is turned over by subtracting it from the height of the variant: with
    /// a height of 600, a layer at 100 is placed at 500.
    /// </summary>
    public CharacterPortraitViewData GetPortraitViewData(TalkCharacterVariant variant) => new(variant.width, variant.height,
        [.. variant.layers.Select(layer => new CharacterPortraitLayerViewData(
            new Vector2(layer.positionX, variant.height - layer.positionY), Vector2.Zero, Main.GetFinalSprite(layer.sprite)))]);

    public CharacterPortrait CreateCharacterPortrait()
    {
        var template = portraitTemplate ?? throw new NotSupportedException("The main scene has no template for portraits.");
        var thing = template.Object.Copy(portraitRoot);
        thing.Active = true;
        return new CharacterPortrait(thing.Get<CharacterPortraitComponent>()!, Main.Program.Renderer);
    }

    public CharacterPortrait CreateCharacterPortrait(TalkCharacterVariant variant)
    {
        var portrait = CreateCharacterPortrait();
        portrait.ChangeVariant(GetPortraitViewData(variant));
        return portrait;
    }
}
