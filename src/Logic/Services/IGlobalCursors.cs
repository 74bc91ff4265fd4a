namespace Lumo.Logic.Services;

/// <summary>Decides which mouse cursor is shown, among those that ask for one.</summary>
public interface IGlobalCursors
{
    void AddCursorSource(CursorSource source);
    bool RemoveCursorSource(CursorSource source);
}
