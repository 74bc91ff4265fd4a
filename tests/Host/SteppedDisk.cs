using System.Runtime.CompilerServices;

namespace Lumo.Host;

/// <summary>A disk on which a test can have any step fail.</summary>
public abstract class SteppedDisk : Disk
{
    public override FileStream Create(string path)
    {
        Step(path);
        return base.Create(path);
    }

    public override void Flush(FileStream file)
    {
        Step(file.Name);
        base.Flush(file);
    }

    public override void Move(string source, string destination, bool overwrite)
    {
        Step(destination);
        base.Move(source, destination, overwrite);
    }

    public override void Replace(string source, string destination, string backup)
    {
        Step(destination);
        base.Replace(source, destination, backup);
    }

    public override void Copy(string source, string destination)
    {
        Step(destination);
        base.Copy(source, destination);
    }

    public override void Delete(string path)
    {
        Step(path);
        base.Delete(path);
    }

    public override void CreateFolder(string path)
    {
        Step(path);
        base.CreateFolder(path);
    }

    public override void DeleteFolder(string path)
    {
        Step(path);
        base.DeleteFolder(path);
    }

    /// <summary>Comes before each step. It throws when that fails.</summary>
    protected abstract void Step(string path, [CallerMemberName] string name = "");
}
