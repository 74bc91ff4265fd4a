namespace Lumo.Metas;

/// <summary>How a bar's picture follows its value.</summary>
public enum ProgressBarMode
{
    /// <summary>Stretched.</summary>
    Sliced = 0,
    /// <summary>Cut off.</summary>
    Filled = 1,
}
