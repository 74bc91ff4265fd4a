using System.Globalization;
using System.Text;

namespace Lumo.Debugs;

/// <summary>Writes the game's log to a file, beside that of the run before. There is one for the whole run.</summary>
public sealed partial class LumoLogger : IDisposable
{
    private const string fileName = "lumo_log";
    private const string cloneSuffix = "-current";
    private const string prevSuffix = "-prev";
    private const string extension = ".log";

    private readonly string dataFolder;
    private readonly Lock logLock = new();
    private readonly Lock logExportlock = new();
    private StreamWriter? logWriter;
    private bool isDisposed;

    public LumoLogger(string dataFolder)
    {
        // Asked first, or a second one would move the log of the first away.
        if (Instance is not null)
            throw new DuplicateInstanceException(nameof(LumoLogger));
        Instance = this;
        this.dataFolder = dataFolder;
        Directory.CreateDirectory(dataFolder);
        try
        {
            if (File.Exists(GetLogPath()))
                File.Move(GetLogPath(), GetPrevLogPath(), true);
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            // Somebody is reading it. This game then goes on where the last one ended.
        }
        Log.Written += OnLogMessage;
    }

    public static LumoLogger? Instance { get; private set; }

    public string GetLogPath() => GetPath(string.Empty);
    public string GetPrevLogPath() => GetPath(prevSuffix);
    public string GetLogClonePath() => GetPath(cloneSuffix);

    /// <summary>To be called when the player turns to something else, so that the file is whole if the system ends the game.</summary>
    public void CloseLogWriter()
    {
        lock (logExportlock)
        {
            var closed = logWriter;
            logWriter = null;
            try
            {
                closed?.Dispose();
            }
            catch (IOException)
            {
                // A full disk still has no room for what it refused before.
            }
        }
    }

    public void Dispose()
    {
        Log.Written -= OnLogMessage;
        lock (logExportlock)
        {
            // Another thread may be about to write.
            isDisposed = true;
            CloseLogWriter();
        }
        if (Instance == this)
            Instance = null;
    }

    private string GetPath(string suffix) => Path.Combine(dataFolder, fileName + suffix + extension);

    private void StartLogWriter(string path) =>
        logWriter ??= new StreamWriter(new FileStream(path, FileMode.Append, FileAccess.Write, FileShare.ReadWrite | FileShare.Delete)) { AutoFlush = true };

    private void OnLogMessage(LogType type, string message, Exception? exception)
    {
        var stackTrace = LogStackTraces.Get(type, exception);
        lock (logLock)
        {
            var time = DateTime.Now.ToString("yyyy-MM-dd HH:mm:ss", CultureInfo.InvariantCulture);
            var entry = $"[{time}] [{GetName(type)}] {message}\n{stackTrace}\n\n{Environment.NewLine}";
            lock (logExportlock)
            {
                if (!isDisposed)
                    Write(entry);
            }
        }
    }

    // A full disk must not break whatever had something to say.
    private void Write(string entry)
    {
        try
        {
            StartLogWriter(GetLogPath());
            logWriter!.Write(entry);
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            Console.Error.Write(entry);
        }
    }

    private static string GetName(LogType type) => type == LogType.Information ? "Log" : type.ToString();
}
