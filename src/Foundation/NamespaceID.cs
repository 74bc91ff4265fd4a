using System.Diagnostics.CodeAnalysis;

namespace Lumo.Foundation;

/// <summary>The name of a piece of content: the namespace of the mod that owns it and a path inside, as in "lumo:cart".</summary>
public sealed class NamespaceID : IEquatable<NamespaceID>
{
    private readonly bool valid;
    private readonly int _hash;
    private string? concatCache;

    /// <summary>Never fails: an identifier with bad parts is there, but not valid.</summary>
    public NamespaceID(string? nsp, string? name)
    {
        SpaceName = nsp ?? string.Empty;
        Path = name ?? string.Empty;
        valid = ValidateNamespace(nsp) && ValidatePath(name);
        _hash = Hash(SpaceName) * 31 + Hash(Path);
    }

    public string SpaceName { get; }
    public string Path { get; }

    public static bool IsValid([NotNullWhen(true)] NamespaceID? id) => id is { valid: true };

    public static bool ValidateNamespace([NotNullWhen(true)] string? nsp) => HasOnly(nsp, "-._");
    public static bool ValidatePath([NotNullWhen(true)] string? path) => HasOnly(path, "-./_");

    /// <summary>Reads "namespace:path", or a bare path of the default namespace.</summary>
    public static bool TryParse(string? str, string? defaultNsp, [NotNullWhen(true)] out NamespaceID? parsed)
    {
        parsed = null;
        if (str is null)
            return false;
        var colon = str.IndexOf(':');
        var nsp = colon < 0 ? defaultNsp : str[..colon];
        var path = str[(colon + 1)..];
        if (!ValidateNamespace(nsp) || !ValidatePath(path))
            return false;
        parsed = new NamespaceID(nsp, path);
        return true;
    }

    /// <summary>Reads "namespace:path"; a text without a namespace fails.</summary>
    public static bool TryParseStrict(string? str, [NotNullWhen(true)] out NamespaceID? parsed) => TryParse(str, null, out parsed);

    public static NamespaceID Parse(string? str, string? defaultNsp) =>
        TryParse(str, defaultNsp, out var parsed) ? parsed : throw Invalid(str);

    public static NamespaceID ParseStrict(string? str) => TryParseStrict(str, out var parsed) ? parsed : throw Invalid(str);

    /// <summary>Turns a name in mixed case into lower-case words joined by "_": "FooBar" becomes "foo_bar".</summary>
    public static string ConvertName(string text)
    {
        var result = new System.Text.StringBuilder(text.Length + 4);
        var afterSeparator = false;
        for (var i = 0; i < text.Length; i++)
        {
            var c = text[i];
            if (char.IsLetterOrDigit(c))
            {
                if (char.IsUpper(c) && i > 0 && !afterSeparator)
                    result.Append('_');
                result.Append(char.ToLowerInvariant(c));
                afterSeparator = false;
            }
            else if (!afterSeparator)
            {
                result.Append('_');
                afterSeparator = true;
            }
        }
        return result.ToString();
    }

    public static bool operator ==(NamespaceID? a, NamespaceID? b) => a is null ? b is null : a.Equals(b);
    public static bool operator !=(NamespaceID? a, NamespaceID? b) => !(a == b);

    public bool Equals([NotNullWhen(true)] NamespaceID? other) =>
        ReferenceEquals(this, other) || (other is not null && _hash == other._hash && SpaceName == other.SpaceName && Path == other.Path);

    public override bool Equals([NotNullWhen(true)] object? obj) => Equals(obj as NamespaceID);
    public override int GetHashCode() => _hash;
    public override string ToString() => concatCache ??= $"{SpaceName}:{Path}";

    private static FormatException Invalid(string? text) => new($"Invalid NamespaceID {text}.");

    private static bool HasOnly(string? text, string marks)
    {
        if (string.IsNullOrEmpty(text))
            return false;
        foreach (var c in text)
        {
            if (!char.IsLetterOrDigit(c) && !marks.Contains(c))
                return false;
        }
        return true;
    }

    // Our own, so that maps of identifiers are laid out alike in every run.
    private static int Hash(string text)
    {
        var hash = 2166136261u;
        foreach (var c in text)
            hash = (hash ^ c) * 16777619u;
        return (int)hash;
    }
}
