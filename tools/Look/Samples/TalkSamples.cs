using Lumo.Talks;
using Lumo.View.Talks;

namespace Lumo.Look.Samples;

/// <summary>Two neighbours at their fence.</summary>
internal static class TalkSamples
{
    private static readonly Vector2Int Size = new(512, 768);

    public static void Fill(Stage stage, TalkUI ui)
    {
        var talk = ui.Object.Get<TalkController>()!;
        talk.Enabled = false;
        Add(CharacterSide.Left, true, true, "vesper/body", "vesper/happy");
        Add(CharacterSide.Right, false, false, "tallow/body", "tallow/normal");
        ui.SetSkipButtonActive(true);
        ui.SetSpeechBubbleText("山谷里的死人全都睡不着，这附近只有你家还亮着灯。");
        ui.SetSpeechBubbleDirection((int)SpeechBubbleDirection.Left);
        ui.SetSpeechBubbleShowing(true);

        void Add(CharacterSide side, bool facesRight, bool speaks, params string[] layers)
        {
            var thing = talk.characterTemplate.Object.Copy(talk.characterRoot);
            thing.Active = true;
            var portrait = new CharacterPortrait(MakePortrait(stage), stage.Renderer);
            portrait.ChangeVariant(new(Size.X, Size.Y, [.. layers.Select(layer =>
                new CharacterPortraitLayerViewData(new(0, Size.Y), Vector2.Zero, stage.Art.Get($"characters/{layer}")))]));
            var character = thing.Get<TalkCharacterController>()!;
            character.ui.SetSprite(portrait.GetSprite());
            character.SetSide(side, facesRight);
            character.SetSpeaking(speaks);
        }
    }

    private static CharacterPortraitComponent MakePortrait(Stage stage)
    {
        var thing = stage.Create("ui/talk-portrait");
        stage.Tree.AddRoot(thing);
        return thing.Get<CharacterPortraitComponent>()!;
    }
}
