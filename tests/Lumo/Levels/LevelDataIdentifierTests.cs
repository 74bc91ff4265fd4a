using Lumo.Levels;

namespace Lumo.Tests.Levels;

public class LevelDataIdentifierTests
{
    [Theory]
    [InlineData("lumo 4, extra 1", "lumo 4, extra 1", "", "", "")]
    [InlineData("lumo 4", "lumo 3", "lumo", "", "")]
    [InlineData("lumo 4, new 1", "lumo 3, old 2", "lumo", "old", "new")]
    [InlineData("lumo 4", null, "", "", "lumo")]
    public void A_saved_level_goes_on_only_in_the_same_game(string now, string? saved, string versions, string missing, string additional)
    {
        var result = Read(now)!.Compare(Read(saved));

        Assert.Equal((versions, missing, additional), (
            string.Join(' ', result.versionMismatches.Select(pair => pair.rhs.spaceName)),
            string.Join(' ', result.missingMismatches.Select(mod => mod.spaceName)),
            string.Join(' ', result.additionalMismatches.Select(mod => mod.spaceName))));
        Assert.Equal(now == saved, result.valid);
    }

    private static LevelDataIdentifierList? Read(string? text) => text is null ? null : new()
    {
        identifiers = [.. text.Split(", ").Select(mod => mod.Split(' ')).Select(mod => new LevelDataIdentifier(mod[0], int.Parse(mod[1])))],
    };
}
