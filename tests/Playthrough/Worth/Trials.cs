namespace Lumo.Playthrough.Worth;

/// <summary>For every contraption that a player can buy, a place where it is worth what it costs.</summary>
public static partial class Trials
{
    private const int TOP = 1;
    private const int MIDDLE = Garden.LANE;
    private const int BOTTOM = 3;

    private static int[] ThreeLanes => [TOP, MIDDLE, BOTTOM];
    private static Bed[] Dispensers => Row("dispenser", 0, 1, 2, 4, 5);

    public static Trial[] All => [.. firstChapter, .. secondChapter, .. thirdChapter, .. fourthChapter, .. fifthChapter, .. sixthChapter];

    /// <summary>Several of a kind, in one lane.</summary>
    private static Bed[] Row(string kind, params int[] columns) => [.. columns.Select(column => new Bed(kind, column))];

    /// <summary>The corners of a square around the middle lane.</summary>
    private static Bed[] Square(string kind, int left, int right) => [.. Column(kind, left, TOP, BOTTOM), .. Column(kind, right, TOP, BOTTOM)];

    /// <summary>Several of a kind, one below the other.</summary>
    private static Bed[] Column(string kind, int column, params int[] lanes) => [.. lanes.Select(lane => new Bed(kind, column, lane))];
}
