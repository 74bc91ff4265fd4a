using System.Diagnostics.CodeAnalysis;
using System.Globalization;

namespace Lumo.Logic.Sprites;

/// <summary>Names a picture of the content: "lumo:grass", or one frame of a sheet, "lumo:grass[3]".</summary>
public sealed class SpriteReference
{
    private readonly bool valid;

    public SpriteReference(NamespaceID? id)
    {
        ID = id;
        valid = CheckValidation();
    }

    public SpriteReference(NamespaceID? id, int index)
    {
        ID = id;
        IsSheet = true;
        Index = index;
        valid = CheckValidation();
    }

    public NamespaceID? ID { get; }
    public bool IsSheet { get; }
    public int Index { get; }

    public bool CheckValidation() => NamespaceID.IsValid(ID) && Index >= 0;

    public static bool IsValid([NotNullWhen(true)] SpriteReference? sprRef) => sprRef is not null && sprRef.valid;

    public static SpriteReference Parse(string str, string? defaultNsp) =>
        TryParse(str, defaultNsp, out var parsed) ? parsed : throw new FormatException($"Invalid SpriteReference {str}.");

    public static bool TryParse(string str, string? defaultNsp, [NotNullWhen(true)] out SpriteReference? parsed)
    {
        parsed = null;
        var open = str.LastIndexOf('[');
        if (open < 0)
        {
            if (NamespaceID.TryParse(str, defaultNsp, out var id))
                parsed = new SpriteReference(id);
            return parsed is not null;
        }

        var close = str.LastIndexOf(']');
        if (close > open
            && int.TryParse(str.AsSpan(open + 1, close - open - 1), NumberStyles.Integer, CultureInfo.InvariantCulture, out var index)
            && NamespaceID.TryParse(str[..open], defaultNsp, out var sheet))
            parsed = new SpriteReference(sheet, index);
        return parsed is not null;
    }

    public static bool operator ==(SpriteReference? a, SpriteReference? b) => a is null ? b is null : a.Equals(b);
    public static bool operator !=(SpriteReference? a, SpriteReference? b) => !(a == b);

    public override bool Equals(object? obj) =>
        obj is SpriteReference other && ID == other.ID && IsSheet == other.IsSheet && Index == other.Index;

    public override int GetHashCode() => unchecked((((ID?.GetHashCode() ?? 0) * 31) + (IsSheet ? 1 : 0)) * 31 + Index);

    public override string ToString() => IsSheet ? string.Create(CultureInfo.InvariantCulture, $"{ID}[{Index}]") : $"{ID}";
}
