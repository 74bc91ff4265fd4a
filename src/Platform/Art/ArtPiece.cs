using Lumo.Platform.Graphics;

namespace Lumo.Platform.Art;

/// <summary>A finished picture as the library knows it. Its pixels may still lie on the disk.</summary>
internal sealed record ArtPiece(string Name, int Index, Vector2Int Size, Vector2 Joint, Vector4 Border, Func<Picture> Load)
{
    public ArtPiece(DrawnPicture drawn)
        : this(drawn.Name, drawn.Index, new(drawn.Picture.Width, drawn.Picture.Height), drawn.Joint, drawn.Border, () => drawn.Picture)
    {
    }
}
