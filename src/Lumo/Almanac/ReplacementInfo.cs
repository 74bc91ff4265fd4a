using Lumo.View.Almanac;

namespace Lumo.Almanac;

/// <summary>A piece of a text, and what takes its place.</summary>
public record struct ReplacementInfo(int startIndex, int length, string text);

/// <summary>A badge that a text speaks of.</summary>
internal record struct DescriptionTagIconInfo(ReplacementInfo replacement, AlmanacDescriptionTagViewData viewData);
