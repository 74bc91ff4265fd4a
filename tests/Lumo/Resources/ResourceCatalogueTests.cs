namespace Lumo.Tests.Resources;

public class ResourceCatalogueTests
{
    private static readonly string[] fruits = ["apple", "../../pear", "plum", "other:fig", "no fruit:at:all"];

    [Theory]
    [InlineData(LabelMergeMode.Union, "a b", "apple ../../pear plum")]
    [InlineData(LabelMergeMode.Intersection, "a b", "../../pear")]
    [InlineData(LabelMergeMode.Intersection, "a nowhere", "apple ../../pear")]
    [InlineData(LabelMergeMode.Intersection, "nowhere a", "")]
    public async Task Labels_are_joined(LabelMergeMode mode, string labels, string expected)
    {
        var resources = await Create(new Shelf());

        Assert.Equal(expected, string.Join(' ', resources.GetLabeledResourceLocations<string>("lumo", mode, labels.Split(' '))!.Select(l => l.Key)));
        Assert.Null(resources.GetLabeledResourceLocations<string>("lumo", LabelMergeMode.None, labels.Split(' ')));
    }

    [Fact]
    public async Task Assets_keep_their_order_and_those_that_fail_are_left_out_and_logged()
    {
        using var log = new LogEntries(ofAllThreads: true);
        var progress = new TaskProgress();
        var resources = await Create(new Shelf());

        var loaded = await resources.LoadLabeledResources<string>("lumo", "all", progress);

        Assert.Equal(["lumo:apple", "other:fig"], loaded.Select(asset => asset.ID.ToString()));
        Assert.Equal((1, "Finished"), (progress.GetProgress(), progress.GetCurrentTaskName()));
        Assert.Contains(log.All, e => e.Contains("plum") && e.Contains("rotten"));
        Assert.Contains(log.All, e => e.Contains("no fruit:at:all"));
        Assert.Equal("apple", await resources.LoadModResource<string>(new NamespaceID("lumo", "apple")));
        Assert.Null(await resources.LoadModResource<string>(new NamespaceID("lumo", "./apple")));
    }

    [Theory]
    [InlineData(25, 3)]
    [InlineData(45, 4)]
    public async Task Only_a_few_assets_load_at_a_time(int count, int most)
    {
        var shelf = new Crowd(count);

        var loaded = await (await Create(shelf)).LoadLabeledResources<string>("lumo", "all");

        Assert.Equal(count, loaded.Length);
        Assert.InRange(shelf.Most, 1, most);
    }

    private static async Task<ResourceManager> Create(IAssetSource source)
    {
        var main = new MainManager(new ContentCatalogue(source), string.Empty);
        await main.ModManager.LoadModInfos(main.Game);
        return main.ResourceManager;
    }

    private static CatalogueEntry Entry(string key, Func<object> load, params string[] labels) =>
        new(new ResourceLocation(key, typeof(string), key), labels, load);

    private sealed class Shelf : IAssetSource
    {
        public IEnumerable<CatalogueEntry> FindAssets() =>
        [
            Entry(fruits[0], () => fruits[0], "a", "all"),
            Entry(fruits[1], () => throw new InvalidOperationException("stolen"), "a", "b"),
            Entry(fruits[2], () => throw new InvalidOperationException("rotten"), "b", "all"),
            Entry(fruits[3], () => fruits[3], "all"),
            Entry(fruits[4], () => fruits[4], "all"),
        ];
    }

    private sealed class Crowd(int count) : IAssetSource
    {
        private int now;

        public int Most { get; private set; }

        public IEnumerable<CatalogueEntry> FindAssets() => Enumerable.Range(0, count).Select(i => Entry($"{i}", Load, "all"));

        private object Load()
        {
            lock (this)
            {
                Most = Math.Max(Most, ++now);
                Monitor.PulseAll(this);
                // The first waits for company, however busy the machine is.
                while (Most < 2 && Monitor.Wait(this, TimeSpan.FromSeconds(10)))
                {
                }
            }
            Thread.Sleep(2);
            lock (this)
                now--;
            return string.Empty;
        }
    }
}
