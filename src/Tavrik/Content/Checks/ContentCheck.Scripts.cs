using Jint;

namespace Tavrik.Data;

public sealed partial class ContentCheck
{
    void CheckScripts()
    {
        var scripts = new HashSet<string>(StringComparer.Ordinal);
        foreach (var table in _content.Tables["DataCollection"]!.AsArray())
            foreach (var entry in table!["Data"]!.AsArray())
                if ((string?)entry!["RawData"] is { } text && scripts.Add((string)entry["Key"]!)) Parse((string)entry["Key"]!, text);

        foreach (var (entry, level) in All<LevelBasicInfo>()) CheckName(entry, nameof(level.Controller), level.Controller);
        foreach (var (entry, level) in All<MainLevelInfo>()) CheckName(entry, nameof(level.Tutorial), level.Tutorial);

        void CheckName(Entry entry, string field, string? name)
        {
            if (!string.IsNullOrEmpty(name) && !scripts.Contains(name))
                Report(entry, $"{field} names the script {name}, which isn't there");
        }
    }

    void Parse(string name, string text)
    {
        try
        {
            Engine.PrepareScript(text, name);
        }
        catch (Exception e) when (e is ScriptPreparationException or Acornima.ParseErrorException)
        {
            _findings.Add($"scripts/{name}.js: {e.Message}");
        }
    }
}
