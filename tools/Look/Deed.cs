using System.Globalization;
using Lumo.Foundation;
using Lumo.Platform.Rendering;

namespace Lumo.Look;

/// <summary>Something to do in the game, as it was written: a name, and what belongs to it.</summary>
internal sealed class Deed(string text)
{
    private readonly string[] words = text.Split(' ', StringSplitOptions.RemoveEmptyEntries);

    public string Name => words[0];

    /// <summary>All that follows the name.</summary>
    public string Rest => text.TrimStart()[Name.Length..].Trim();

    public string[] Others => words[1..];

    public bool Has(int index) => index + 1 < words.Length;
    public string Word(int index) => Has(index) ? words[index + 1] : throw new IOException($"\"{text}\" says too little.");
    public float Number(int index) => float.TryParse(Word(index), CultureInfo.InvariantCulture, out var number)
        ? number
        : throw new IOException($"\"{Word(index)}\" is no number.");
    public float NumberOr(int index, float otherwise) => Has(index) ? Number(index) : otherwise;
    public NamespaceID ID(int index) => NamespaceID.Parse(Word(index), "lumo");

    /// <summary>A place of the window, which is told from its upper left.</summary>
    public Vector2 Place => new(Number(0), Camera.ScreenSize.Y - Number(1));

    /// <summary>The mouse's button: the left one as a rule.</summary>
    public int Button(int index) => Has(index) && Word(index) == "right" ? 1 : 0;
}
