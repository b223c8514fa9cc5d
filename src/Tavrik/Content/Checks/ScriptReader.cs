using Acornima.Ast;

namespace Tavrik.Data;

/// <summary>Finds the types and members that a script uses, and the arguments of its calls.</summary>
sealed class ScriptReader(string name, Func<string, Script?> findScript, Func<string, Type?> findType)
{
    readonly Script _script = findScript(name)!;
    readonly Dictionary<string, Type> _types = new(StringComparer.Ordinal);
    readonly HashSet<string> _used = new(StringComparer.Ordinal);

    /// <summary>A member of a type, with the arguments if it is called.</summary>
    public readonly record struct Use(Type Type, string Member, IReadOnlyList<Expression>? Arguments, Node Place);

    /// <summary>The types that the script asks for, although scripts can't use them.</summary>
    public List<(string Name, Node Place)> UnknownTypes { get; } = [];

    public IEnumerable<StringLiteral> Texts => _script.DescendantNodesAndSelf().OfType<StringLiteral>();

    /// <summary>
    /// The names of events in the script's lessons, as in <c>isEvent(context, "LevelStarted")</c> or <c>at: ["LevelNewStep"]</c>.
    /// </summary>
    public IEnumerable<StringLiteral> Events => _script.DescendantNodesAndSelf().SelectMany(static node => node switch
    {
        CallExpression { Callee: Identifier { Name: "isEvent" }, Arguments: [_, StringLiteral name] } => [name],
        Property { Key: Identifier { Name: "learnt" }, Value: StringLiteral name } => [name],
        Property { Key: Identifier { Name: "at" }, Value: ArrayExpression list } => list.Elements.OfType<StringLiteral>(),
        _ => (IEnumerable<StringLiteral>)[],
    });

    /// <summary>The speakers of the script's lessons, as in <c>speaker: "TeacherHappy"</c>.</summary>
    public IEnumerable<StringLiteral> Speakers => _script.DescendantNodesAndSelf().OfType<Property>()
        .Where(static property => property.Key is Identifier { Name: "speaker" }).Select(static property => property.Value)
        .OfType<StringLiteral>();

    /// <summary>
    /// The names of the script's own lessons, and whether they have only one sentence. Lessons are objects with a name and buttons or events.
    /// </summary>
    public IEnumerable<(StringLiteral Name, bool IsBrief)> Lessons =>
        from lesson in _script.DescendantNodesAndSelf().OfType<ObjectExpression>()
        where Find(lesson, "press") != null || Find(lesson, "at") != null
        let name = Find(lesson, "name") as StringLiteral
        where name != null
        select (name, Find(lesson, "isBrief") != null);

    /// <summary>The functions that the script defines.</summary>
    public IEnumerable<Identifier> Functions =>
        _script.Body.OfType<FunctionDeclaration>().Select(static function => function.Id).OfType<Identifier>();

    /// <summary>The other scripts that the script uses, but that don't exist.</summary>
    public List<(string Name, Node Place)> UnknownScripts { get; } = [];

    /// <summary>
    /// The first function or type from the library that this script needs without using the library, or null. It is found by
    /// <see cref="FindUses"/>.
    /// </summary>
    public Identifier? NameWithoutUse { get; private set; }

    /// <param name="library">The script with everything that others share.</param>
    public List<Use> FindUses(string library)
    {
        ReadTypes(_script, isOwn: true);
        if (name != library && !_used.Contains(library) && findScript(library) is { } shared) ReadWithoutUse(shared);
        var uses = new List<Use>();
        var calls = new HashSet<Node>();
        // A call comes before the member that it calls, so the member isn't added a second time.
        foreach (var node in _script.DescendantNodesAndSelf())
            if (node is CallExpression { Callee: MemberExpression called } call)
            {
                if (Find(called) is not { } found) continue;
                calls.Add(called);
                uses.Add(found with { Arguments = [.. call.Arguments] });
            }
            else if (node is MemberExpression member && !calls.Contains(member) && Find(member) is { } value) uses.Add(value);
        return uses;
    }

    Use? Find(MemberExpression member) =>
        member is { Computed: false, Object: Identifier { Name: var owner }, Property: Identifier { Name: var property } }
            && _types.TryGetValue(owner, out var type) ? new(type, property, null, member) : null;

    /// <summary>Finds the first name from the library, and then also reads its types, so that mistakes in calls aren't hidden.</summary>
    void ReadWithoutUse(Script library)
    {
        var own = FunctionsOf(_script).Concat(_types.Keys).ToArray();
        ReadTypes(library, isOwn: false);
        var theirs = FunctionsOf(library).Concat(_types.Keys).Except(own).ToHashSet();
        NameWithoutUse = _script.DescendantNodesAndSelf().Select(static node => node switch
        {
            CallExpression call => call.Callee,
            MemberExpression member => member.Object,
            _ => null,
        }).OfType<Identifier>().FirstOrDefault(used => theirs.Contains(used.Name));

        static IEnumerable<string> FunctionsOf(Script script) =>
            script.DescendantNodesAndSelf().OfType<FunctionDeclaration>().Select(static function => function.Id!.Name);
    }

    /// <summary>
    /// Finds variables for types, as in <c>const Game = GetType("...")</c>. Also reads the other scripts that the script uses.
    /// </summary>
    void ReadTypes(Script script, bool isOwn)
    {
        foreach (var node in script.DescendantNodesAndSelf())
            if (node is VariableDeclarator { Id: Identifier { Name: var variable }, Init: { } value })
            {
                if (GetArgument(value, "GetType") is { } type && findType(type) is { } found) _types[variable] = found;
            }
            else if (GetArgument(node, "GetType") is { } asked)
            {
                if (isOwn && findType(asked) == null) UnknownTypes.Add((asked, node));
            }
            else if (GetArgument(node, "Use") is { } other && _used.Add(other))
            {
                if (findScript(other) is { } library) ReadTypes(library, isOwn: false);
                else if (isOwn) UnknownScripts.Add((other, node));
            }
    }

    static Node? Find(ObjectExpression record, string field) => record.Properties.OfType<Property>()
        .FirstOrDefault(property => property.Key is Identifier { Name: var key } && key == field)?.Value;

    static string? GetArgument(Node node, string function) =>
        node is CallExpression { Callee: Identifier { Name: var name }, Arguments: [StringLiteral text, ..] } && name == function
            ? text.Value : null;
}
