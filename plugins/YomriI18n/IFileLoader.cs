namespace YomriI18n;

public interface IFileLoader
{
    Stream Load(string path);
}
