/*
 * Parses the scripts in the DataCollection tables and compares the names they use with the
 * functions, events, texts, sounds and records that exist. CheckScripts fills _scripts first,
 * because the ScriptReader of one script looks up others there. CheckNames then examines one
 * script at a time, asks CheckUse about each member it uses, and notes its lessons in _lessons.
 * CheckSentences compares these lessons with the texts of each language, so it has to come after
 * all scripts.
 */
using System.Reflection;
using System.Text.RegularExpressions;
using Acornima.Ast;
using Jint;
using Expression = Acornima.Ast.Expression;

namespace Tavrik.Data;

// Checks the scripts. Otherwise, a mistake would only show when a player reaches it.
partial class ContentCheck
{
    const string EventPrefix = "Tavrik.Functions.", LessonPrefix = "Lesson_", Library = "Lessons";

    // Functions of scripts that the game calls.
    static readonly string[] _calledByTheGame = ["Start", "Stop", "Enter", "Exit", "Update", "DoAction", "GetTrigger", "GetState"];

    // How the keys of some records begin.
    static readonly (string Prefix, Type Record)[] _keyPrefixes =
        [("Hotpot_", typeof(HotpotInfo)), ("Pet_", typeof(PetInfo)), ("Piece_", typeof(PieceInfo)), ("Level_", typeof(LevelBasicInfo))];

    /// <summary>
    /// The parsed scripts by key. A script with an error is here too, reduced to its declarations,
    /// so that others that name it aren't reported as well.
    /// </summary>
    readonly Dictionary<string, Script> _scripts = new(StringComparer.Ordinal);

    // The keys of the texts of all lessons, and whether the lesson has only one sentence.
    readonly Dictionary<string, bool> _lessons = new(StringComparer.Ordinal);

    void CheckScripts()
    {
        // The number of findings before this check. If it has grown after parsing and checking
        // names, _lessons may be incomplete, and CheckSentences would report texts whose lesson
        // does exist.
        var count = _findings.Count;
        foreach (var table in _content.Tables["DataCollection"]!.AsArray())
            foreach (var entry in table!["Data"]!.AsArray())
                if ((string?)entry!["RawData"] is { } text)
                    _scripts.TryAdd((string)entry["Key"]!, Parse((string)entry["Key"]!, text));
        foreach (var name in _scripts.Keys) CheckNames(name);
        // A mistake in a script could hide its lessons.
        if (_findings.Count == count) CheckSentences();

        foreach (var (entry, level) in All<LevelBasicInfo>()) CheckName(entry, nameof(level.Controller), level.Controller);
        foreach (var (entry, level) in All<MainLevelInfo>()) CheckName(entry, nameof(level.Tutorial), level.Tutorial);

        void CheckName(Entry entry, string field, string? name)
        {
            // An empty name means that the level has no script, which is allowed.
            if (!string.IsNullOrEmpty(name) && !_scripts.ContainsKey(name))
                Report(entry, $"{field} names the script {name}, which isn't there");
        }
    }

    /// <summary>
    /// Reports a script that can't be read, and returns only its types and functions, which the check of other scripts needs.
    /// </summary>
    Script Parse(string name, string text)
    {
        try
        {
            return Engine.PrepareScript(text, name).Program!;
        }
        catch (Exception e) when (e is ScriptPreparationException or Acornima.ParseErrorException)
        {
            _findings.Add($"scripts/{name}.js: {e.Message}");
            // The text is reduced line by line to something that can be parsed. The line const A =
            // GetType("B.C"); becomes var A = GetType("B.C"); and the line function f(x) { becomes
            // function f() { }, while other lines become empty. Line breaks stay, so the
            // declarations keep their line numbers. A var may be declared twice, whereas a
            // repeated const would make this second attempt fail too.
            return Engine.PrepareScript(Line().Replace(text, static line =>
                line.Groups["type"] is { Success: true } type ? $"var {type}" :
                line.Groups["function"] is { Success: true } function ? $"function {function}() {{ }}" : "")).Program!;
        }
    }

    /// <summary>
    /// The group at the start is optional, so the pattern also matches lines without a declaration,
    /// and Parse can empty them. Declarations have to start in the first column; indented ones are
    /// dropped with the rest.
    /// </summary>
    [GeneratedRegex(@"^(const (?<type>\w+ = GetType\(""[\w.]+""\);)|function (?<function>\w+)\()?.*$", RegexOptions.Multiline)]
    private static partial Regex Line();

    void CheckNames(string name)
    {
        var reader = new ScriptReader(name, _scripts.GetValueOrDefault, _content.FindScriptType);
        // CheckUse judges the string literals that are passed directly to these uses, so they are
        // taken out of the texts that are checked by prefix below. Otherwise, a wrong key would be
        // reported twice. A text that is just the prefix, such as "Pet_", names no record and is
        // skipped.
        var uses = reader.FindUses(Library);
        foreach (var use in uses)
            foreach (var problem in CheckUse(use)) Report(use.Place, problem);
        // Many keys are in lists, or are arguments of the script's own functions.
        foreach (var text in reader.Texts.Except(uses.SelectMany(static use => use.Arguments ?? []).OfType<StringLiteral>()))
            foreach (var (prefix, record) in _keyPrefixes)
                if (text.Value.Length > prefix.Length && text.Value.StartsWith(prefix, StringComparison.Ordinal)
                    && FindMissing(record, text.Value) is { } missing) Report(text, missing);
        foreach (var (type, place) in reader.UnknownTypes) Report(place, $"scripts can't reach a type {type}");
        foreach (var (other, place) in reader.UnknownScripts) Report(place, $"there is no script {other}");
        if (reader.NameWithoutUse is { } undefined)
            Report(undefined, $"{undefined.Name} is defined in {Library}: begin with Use(\"{Library}\")");
        // Only a difference in case is reported: update is taken for a misspelled Update, while a
        // function with any other name is the script's own.
        foreach (var function in reader.Functions)
            if (_calledByTheGame.FirstOrDefault(called => called.Equals(function.Name, StringComparison.OrdinalIgnoreCase)) is { } called
                && called != function.Name)
                Report(function, $"the game calls {called}, not {function.Name}");
        foreach (var (lesson, isBrief) in reader.Lessons)
        {
            // The key gets the prefix here because the texts are stored with it: a lesson A has
            // the text Lesson_A. If several scripts contain the same lesson, the last one read
            // decides whether it is brief.
            _lessons[LessonPrefix + lesson.Value] = isBrief;
            if (FindMissing(typeof(ClientTextInfo), LessonPrefix + lesson.Value) is { } missing) Report(lesson, missing);
        }
        foreach (var text in reader.Events)
            if (typeof(GuiTypes).GetField(text.Value) == null) Report(text, NoSuchEvent(text.Value));
        foreach (var text in reader.Speakers)
            if (CheckValue(typeof(TutorialCharacterTypes), text.Value) is { } problem) Report(text, problem);
        // Texts with the full name of an event are accepted if GuiTypes has a field for the rest
        // or if scripts can reach a type of that name. Tavrik.Functions.X is thus looked up first
        // as X, then as a whole.
        foreach (var text in reader.Texts)
            if (text.Value.Length > EventPrefix.Length && text.Value.StartsWith(EventPrefix, StringComparison.Ordinal)
                && typeof(GuiTypes).GetField(text.Value[EventPrefix.Length..]) == null && _content.FindScriptType(text.Value) == null)
                Report(text, NoSuchEvent(text.Value[EventPrefix.Length..]));

        void Report(Node place, string text) => _findings.Add($"scripts/{name}.js, line {place.Location.Start.Line}: {text}");
    }

    /// <summary>Reports sentences that players would never hear, and missing ones.</summary>
    void CheckSentences()
    {
        // This finds texts without a lesson; CheckNames has already reported lessons without a
        // text. The second sentence is in Description. A brief lesson that has one gives true ==
        // true and a longer lesson without one gives false == false, so equality means a mistake
        // in both cases.
        foreach (var (language, document) in _content.Texts)
            foreach (var (_, key, records) in Records(document)
                .Where(static text => text.Key.StartsWith(LessonPrefix, StringComparison.Ordinal)))
                if (!_lessons.TryGetValue(key, out var isBrief)) _findings.Add($"{language}: {key}: there is no such lesson");
                else if (isBrief == records.First().ContainsKey(nameof(ClientTextInfo.Description)))
                    _findings.Add($"{language}: {key}: {(isBrief ? "its second sentence never comes" : "it needs a second sentence")}");
    }

    IEnumerable<string> CheckUse(ScriptReader.Use use)
    {
        var (type, name, arguments, _) = use;
        // GetMember returns an empty array for an unknown name. If there are several overloads,
        // the first one alone is used to check the arguments.
        if (type.GetMember(name, BindingFlags.Public | BindingFlags.Static) is not [var member, ..])
        {
            yield return type == typeof(GuiTypes) ? NoSuchEvent(name)
                : $"there is no {type.Name}.{name}" + Choices.Of(type.GetMethods(BindingFlags.Public | BindingFlags.Static).Select(Describe));
        }
        else if (arguments != null && member is MethodInfo function)
        {
            var parameters = function.GetParameters();
            // Optional parameters have to be passed too, since the counts must be equal. A spread
            // argument stands for an unknown number of values, so the count isn't judged then.
            if (arguments.Count != parameters.Length && !arguments.OfType<SpreadElement>().Any())
                yield return $"{name} takes {DescribeParameters(function)}";
            foreach (var (parameter, argument) in parameters.Zip(arguments))
                if (CheckArgument(parameter, argument) is { } problem) yield return $"{name}: {problem}";
        }
    }

    static string NoSuchEvent(string name) =>
        $"there is no event {name}" + Choices.Of(typeof(GuiTypes).GetFields().Select(static field => field.Name));

    static string Describe(MethodInfo function) => function.Name + DescribeParameters(function);

    static string DescribeParameters(MethodInfo function) =>
        $"({string.Join(", ", function.GetParameters().Select(static parameter => parameter.Name))})";

    /// <summary>
    /// Unlike the CheckValue for JSON, this returns the message, because its callers know the line
    /// in the script.
    /// </summary>
    static string? CheckValue(Type type, string name) =>
        Enum.IsDefined(type, name) ? null : $"there is no {type.Name} {name}{Choices.OfValues(type)}";

    string? CheckArgument(ParameterInfo parameter, Expression argument)
    {
        // Only a literal can be judged without running the script. Variables and computed values
        // pass.
        if (argument is not StringLiteral { Value: var text }) return null;
        if (parameter.ParameterType is { IsEnum: true } type) return CheckValue(type, text);
        // This parameter is a text, and the functions treat unknown wraps as none. So they wouldn't notice a mistake.
        if (parameter.Name == "wrapType") return CheckValue(typeof(PieceWrapType), text);
        if (parameter.Name == "soundKey")
            return _content.Sounds.Contains(text) ? null : $"there is no sound {text}{Choices.Of(_content.Sounds)}";
        // Parameters are marked with the same kind of generic attribute as fields, so GetTarget
        // works for both. A parameter without one accepts any text.
        return GetTarget(parameter) is { } target ? FindMissing(target, text) : null;
    }
}
