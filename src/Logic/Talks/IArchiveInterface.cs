namespace Lumo.Logic.Talks;

/// <summary>The archive page as its dialogues see it.</summary>
public interface IArchiveInterface
{
    void SetBackground(SpriteReference? background);
}
