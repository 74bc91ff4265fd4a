namespace Lumo.Platform.Widgets;

/// <summary>The one text field of a tree that is being written in: Tree.Share&lt;TextFocus&gt;().</summary>
public sealed class TextFocus
{
    /// <summary>Null while keys are the game's own.</summary>
    public TextField? Field { get; internal set; }
}
