namespace Lumo.Logic.Options;

/// <summary>The dialog was opened inside a level.</summary>
public interface IOptionContextLevel : IOptionContext
{
    LevelEngine GetLevel();
}
