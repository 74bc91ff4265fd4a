using Lumo.Platform.Widgets;

namespace Lumo.View.Levels;

public sealed class PickaxeSlot : LevelUISlot
{
    public Label? numberText;

    public void SetNumberText(PickaxeNumberText info)
    {
        numberText!.Object.Active = info.show;
        (numberText.Text, numberText.Color) = (info.text ?? "", info.color);
    }
}
