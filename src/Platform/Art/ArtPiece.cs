using Lumo.Platform.Graphics;

namespace Lumo.Platform.Art;

/// <summary>A picture as the library knows it. Its pixels may still lie on the disk, or not be drawn yet.</summary>
internal sealed record ArtPiece(string Name, int Index, Vector2Int Size, Vector2 Joint, Vector4 Border, Func<Picture> Load)
{
    public ArtPiece(DrawnPicture drawn)
        : this(drawn.Name, drawn.Index, new(drawn.Picture.Width, drawn.Picture.Height), drawn.Joint, drawn.Border, () => drawn.Picture)
    {
    }

    public ArtPiece(string name, int index, Vector2Int size, Vector2 joint, Vector4 border, LatePicture late)
        : this(name, index, size, joint, border, late.Load) => Prepare = late.Prepare;

    /// <summary>Makes sure that loading it will not take long. Any thread may do it.</summary>
    public Action? Prepare { get; }
}
