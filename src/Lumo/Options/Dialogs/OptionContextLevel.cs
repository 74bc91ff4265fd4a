namespace Lumo.Options.Dialogs;

public sealed class OptionContextLevel(LevelEngine level) : OptionContext, IOptionContextLevel
{
    public LevelEngine GetLevel() => level;
}
