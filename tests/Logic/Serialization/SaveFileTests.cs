using System.IO.Compression;

namespace Lumo.Logic.Tests.Serialization;

public sealed class SaveFileTests : IDisposable
{
    private const string TEXT = "{ \"name\" : \"雨\" }";
    private readonly TemporaryFolder folder = new();
    private readonly string path;

    public SaveFileTests() => path = folder.File("user.dat");

    public void Dispose() => folder.Dispose();

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Keep_their_text(bool compressed)
    {
        Assert.True(Write("old", compressed));
        Assert.True(Write(TEXT, compressed));

        Assert.Equal(compressed, SerializeHelper.IsGZipCompressed(path));
        Assert.Equal(TEXT, compressed ? SerializeHelper.ReadCompressed(path) : SerializeHelper.Read(path));
        Assert.Equal([path], Directory.GetFiles(Path.GetDirectoryName(path)!));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Are_still_there_when_writing_fails(bool compressed)
    {
        Write(TEXT, compressed);
        // Somebody stands where the new file is written aside.
        Directory.CreateDirectory(path + ".writing");

        Assert.False(Write("new", compressed));
        Assert.Equal(TEXT, compressed ? SerializeHelper.ReadCompressed(path) : SerializeHelper.Read(path));
    }

    [Fact]
    public void Leave_nothing_behind_on_a_full_disk()
    {
        Assert.False(SerializeHelper.Write(path, TEXT, new FullDisk()));
        Assert.Equal([], Directory.GetFiles(folder.Path));
    }

    [Fact]
    public void Are_replaced_only_once_they_are_whole()
    {
        SerializeHelper.Write(path, TEXT);
        using (var stream = SerializeHelper.OpenWrite(path))
            stream.Write("half"u8);

        Assert.Equal(TEXT, SerializeHelper.Read(path));
        using (var stream = SerializeHelper.OpenWrite(path))
        {
            stream.Write("whole"u8);
            stream.Commit();
        }
        Assert.Equal("whole", SerializeHelper.Read(path));
    }

    [Theory]
    [InlineData(-1)]
    [InlineData(-9)]
    [InlineData(20)]
    public void Fail_when_they_are_cut_short(int length)
    {
        SerializeHelper.WriteCompressedStringFile(path, string.Concat(Enumerable.Range(0, 1000)));
        using (var file = File.OpenWrite(path))
            file.SetLength(length < 0 ? file.Length + length : length);

        Assert.Throws<InvalidDataException>(() => SerializeHelper.ReadCompressed(path));
    }

    [Fact]
    public void Fail_when_they_unpack_to_too_much()
    {
        Assert.Equal(60 << 20, Unpack(60));
        Assert.Contains("too large", Assert.Throws<InvalidDataException>(() => Unpack(65)).Message);

        long Unpack(int megabytes)
        {
            using (var file = new GZipStream(File.Create(path), CompressionLevel.Fastest))
            {
                var chunk = new byte[1 << 20];
                for (var i = 0; i < megabytes; i++)
                    file.Write(chunk);
            }
            using var content = SerializeHelper.OpenCompressedRead(path);
            return content.Length;
        }
    }

    [Fact]
    public void Are_not_compressed_when_they_are_only_the_mark()
    {
        File.WriteAllBytes(path, [0x1F, 0x8B]);
        Assert.False(SerializeHelper.IsGZipCompressed(path));
        Assert.False(SerializeHelper.IsGZipCompressed(folder.File("nowhere")));
    }

    private bool Write(string text, bool compressed) =>
        compressed ? SerializeHelper.WriteCompressedStringFile(path, text) : SerializeHelper.Write(path, text);

    private sealed class FullDisk : Disk
    {
        public override FileStream Create(string path) => new FullFile(path);
        public override void Flush(FileStream file) => throw new IOException("No space left on device");
    }

    // What it holds back is written when it closes.
    private sealed class FullFile(string path) : FileStream(path, FileMode.Create)
    {
        protected override void Dispose(bool disposing)
        {
            base.Dispose(disposing);
            if (disposing)
                throw new IOException("No space left on device");
        }
    }
}
