namespace Lumo.View.Levels;

/// <summary>How a bar grows: by stretching its picture, or by showing more of it.</summary>
public enum ProgressBarMode
{
    Sliced = 0,
    Filled = 1,
}
