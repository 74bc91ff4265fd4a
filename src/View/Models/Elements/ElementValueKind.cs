namespace Lumo.View.Models.Elements;

/// <summary>What a shader value is, which files tell apart.</summary>
internal enum ElementValueKind
{
    Int,
    Float,
    Color,
    Vector,
}
