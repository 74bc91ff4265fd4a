/*
 * Carries the data of the archive's tags and details; sections must be an array, since
 * DetailsArchivePage reads its length.
 */
using Lumo.Platform.Graphics;

namespace Lumo.View.Archives;

public record struct ArchiveTagViewData(string name, bool value);
public record struct ArchiveDetailsViewData(
    string name, Sprite? background, string segments, string music, string tags, ArchiveDetailsSectionViewData[] sections);
public record struct ArchiveDetailsSectionViewData(string description, string talks);
