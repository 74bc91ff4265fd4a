namespace Lumo.Logic.Tests.Serialization;

public class ParseHelperTests
{
    [Theory]
    [InlineData("[1.5, -2]", true, 1.5f, -2)]
    [InlineData("1, 2]", true, 1, 2)]
    [InlineData("[1, 2", true, 1, 2)]
    [InlineData("][1, 2]", true, 1, 2)]
    [InlineData("[1, 2, 3]", false, 0, 0)]
    [InlineData("[1, x]", false, 1, 0)]
    [InlineData("[1,]", false, 1, 0)]
    [InlineData("", false, 0, 0)]
    public void Reads_vectors(string text, bool success, float x, float y)
    {
        Assert.Equal(success, ParseHelper.TryParseVector2(text, out var vector));
        Assert.Equal(new(x, y), vector);
    }

    [Fact]
    public void Reads_whole_vectors()
    {
        Assert.True(ParseHelper.TryParseVector3Int("[ 1 , 2 , 3 ]", out var vector));
        Assert.Equal(new(1, 2, 3), vector);
        Assert.False(ParseHelper.TryParseVector3Int("[1,,2]", out _));
        Assert.False(ParseHelper.TryParseVector2Int("[1.5, 2]", out _));
    }

    [Theory]
    [InlineData(" -1,234.5e1 ", -12345f)]
    [InlineData("+7", 7f)]
    public void Reads_numbers_as_they_are_written_everywhere(string text, float expected) => Assert.Equal(expected, ParseHelper.ParseFloat(text));

    [Fact]
    public void Refuses_other_texts()
    {
        Assert.Throws<FormatException>(() => ParseHelper.ParseInt("1.5"));
        Assert.Throws<OverflowException>(() => ParseHelper.ParseInt("3000000000"));
        Assert.False(ParseHelper.TryParseFloat("1,234", out _));
    }
}
