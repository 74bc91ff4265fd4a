using System.IO.Compression;

namespace Lumo.Logic.Serialization;

/// <summary>Writes a file aside and puts it into place only when it is whole, so that the old one is there until then.</summary>
public sealed class SaveFileStream : Stream
{
    private readonly Disk disk;
    private readonly string path;
    private readonly string asidePath;
    private readonly FileStream file;
    private readonly Stream content;
    private bool committed;

    internal SaveFileStream(Disk disk, string path, bool compressed)
    {
        this.disk = disk;
        this.path = path;
        asidePath = path + ".writing";
        file = disk.Create(asidePath);
        content = compressed ? new GZipStream(file, CompressionLevel.Fastest, true) : file;
    }

    public override bool CanRead => false;
    public override bool CanSeek => false;
    public override bool CanWrite => !committed;
    public override long Length => throw new NotSupportedException();
    public override long Position { get => throw new NotSupportedException(); set => throw new NotSupportedException(); }

    /// <summary>Replaces the file with what was written. Flush a writer on top of this stream first.</summary>
    public void Commit()
    {
        if (content != file)
            content.Dispose();
        disk.Flush(file);
        file.Dispose();
        disk.Move(asidePath, path, true);
        committed = true;
    }

    public override void Write(byte[] buffer, int offset, int count) => content.Write(buffer, offset, count);
    public override void Write(ReadOnlySpan<byte> buffer) => content.Write(buffer);
    public override void Flush() => content.Flush();
    public override int Read(byte[] buffer, int offset, int count) => throw new NotSupportedException();
    public override long Seek(long offset, SeekOrigin origin) => throw new NotSupportedException();
    public override void SetLength(long value) => throw new NotSupportedException();

    protected override void Dispose(bool disposing)
    {
        if (disposing && !committed)
        {
            try
            {
                content.Dispose();
            }
            finally
            {
                try
                {
                    // Writes what it still has, which may fail too.
                    file.Dispose();
                }
                finally
                {
                    disk.Delete(asidePath);
                }
            }
        }
        base.Dispose(disposing);
    }
}
