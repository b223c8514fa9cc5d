/*
 * Turns events of the game into calls of the public static methods of GameFunction, found by
 * reflection. The constructor subscribes Hear to two sources of events, and Hear decides from a
 * seeded random sequence whether to call something, what, and with which arguments from Draw. A
 * call can raise further events and so enter Hear again, which _depth counts and limits.
 * Exceptions from the called functions end up in Complaints for the test to read, and Dispose ends
 * the subscriptions.
 */
using System.Reflection;
using Halvex;
using Halvex.Vuz.Mapping;
using Tavrik.Data;
using Tavrik.Functions;
using Tavrik.Game;
using Tavrik.Model;
using TavrikScripts.Functions;

namespace Tavrik.Tests.Play;

/// <summary>
/// A script that calls random functions with random arguments, whatever the board is doing. Its choices only depend on
/// the board, so that it does the same when the game is replayed.
/// </summary>
sealed class WildScript : IDisposable
{
    /// <summary>
    /// Calls start at depths 0, 1 and 2. An event raised inside the third nested call is ignored,
    /// which ends chains of calls that trigger each other.
    /// </summary>
    const int DeepestCall = 3;

    /// <summary>
    /// Reflection promises no order, so the functions are sorted by name with an ordinal comparison
    /// to give a drawn index a stable meaning.
    /// </summary>
    static readonly MethodInfo[] _functions =
        [.. typeof(GameFunction).GetMethods(BindingFlags.Public | BindingFlags.Static | BindingFlags.DeclaredOnly)
            .OrderBy(static function => function.Name, StringComparer.Ordinal)];

    readonly int _rarity;
    readonly Func<string, bool> _hears;
    readonly IDisposable[] _listening;
    readonly string?[] _words;
    /// <summary>
    /// The number of calls under way. It is also part of the seed, so a nested event draws
    /// differently from an outer one on the same board.
    /// </summary>
    int _depth;

    /// <param name="rarity">The script reacts to one out of this many events on average.</param>
    public WildScript(int rarity, Func<string, bool> hears)
    {
        (_rarity, _hears) = (rarity, hears);
        _words =
        [
            null, "", "Nothing", "Ice", "Light", "Dark", "Jam", "SleepOneStep", "Level_1_03",
            .. PieceInfoManager.Global.ToArray().Select(static kind => kind.Key),
            .. DataStorage.GetObjects<PetInfo>().Select(static pet => DataStorage.GetKey(pet)),
            .. DataStorage.GetObjects<StickInfo>().Select(static stick => DataStorage.GetKey(stick)),
        ];
        _listening =
            [Rexes.DoControllerEvent.AddActionListener(Hear),
                Rexes.DoControllerAction.AddActionListener(context => Hear(context.EventKey!))];
    }

    /// <summary>The last call of the script, for messages about problems.</summary>
    public string LastCall { get; private set; } = "";
    public List<string> Complaints { get; } = [];

    void Hear(string key)
    {
        // This comes before the filters below, so it also happens for events that the script
        // itself doesn't react to.
        if (key is GuiTypes.LevelNewStep or GuiTypes.LevelInitializeStep) LetThePlayerGoOn();
        if (_depth >= DeepestCall || !_hears(key) || VuzMapper.Global.Get<QuorlBoard>() is not { LayerMain: not null } board)
            return;
        // Multiplication binds tighter than ^, so four separate numbers are mixed; step 2
        // contributes 209458. The letters are summed because the hash code of a string differs
        // between processes.
        var seed = (int)board.GetChecksum() ^ key.Sum(static letter => letter) * 7919 ^ board.StepUsed * 104729 ^ _depth;
        var random = new Random(seed);
        // A rarity of 1 lets every event through, because Next(1) is 0.
        if (random.Next(_rarity) > 0) return;
        var function = _functions[random.Next(_functions.Length)];
        // Otherwise, most games would end before much has happened.
        if (function.Name == nameof(GameFunction.SetCustomLevelClear) && random.Next(30) > 0) return;
        var arguments = function.GetParameters().Select(parameter => Draw(parameter.ParameterType, random)).ToArray();
        // Set before the call, so that the message names the right function even if the call
        // throws. The first argument is skipped because it is the context.
        LastCall = $"{function.Name}({string.Join(", ", arguments.Skip(1).Select(Text))}) at {key.Split('.')[^1]} in {board.ActionState}";
        _depth++;
        try
        {
            function.Invoke(null, arguments);
        }
        catch (TargetInvocationException e)
        {
            // Invoke wraps whatever the function throws, so the inner exception is the one to
            // report. The game goes on until the test looks at the list.
            Complaints.Add($"{LastCall}: {e.InnerException}");
        }
        finally
        {
            _depth--;
        }
    }

    // Undoes everything that would stop the player, because not much could happen otherwise.
    static void LetThePlayerGoOn()
    {
        if (VuzMapper.Global.Get<QuorlBoard>() is not { } board) return;
        foreach (var setting in typeof(QuorlBoardConfig).GetProperties().Where(static setting => setting.PropertyType == typeof(bool)))
            setting.SetValue(board.Config, false);
        if (!board.StickMain.StickEnabled) board.StickMain.SetupStick(null, null, false);
    }

    object? Draw(Type type, Random random)
    {
        if (type == typeof(FunctionContext)) return null;
        if (type == typeof(string)) return _words[random.Next(_words.Length)];
        if (type == typeof(bool)) return random.Next(2) == 0;
        // Two of twelve draws give the extremes of int, the others a number from -1 to 8.
        if (type == typeof(int)) return random.Next(12) switch { 0 => int.MinValue, 1 => int.MaxValue, _ => random.Next(-1, 9) };
        if (type == typeof(float)) return random.Next(6) switch { 0 => float.NaN, 1 => float.MaxValue, _ => random.NextSingle() };
        // The range goes one beyond either end: an enum with four values gets numbers from -1 to
        // 4.
        if (type.IsEnum) return Enum.ToObject(type, random.Next(-1, Enum.GetValues(type).Length + 1));
        if (type == typeof(UVPosition))
            return random.Next(8) == 0 ? null : new UVPosition(random.Next(-1, 9), random.Next(-1, 9));
        if (random.Next(8) == 0) return null;
        // Any other type has to be an array here. It gets 0 to 4 elements, drawn by the same
        // rules, so a list of positions can contain null.
        var list = Array.CreateInstance(type.GetElementType()!, random.Next(5));
        for (var i = 0; i < list.Length; i++) list.SetValue(Draw(type.GetElementType()!, random), i);
        return list;
    }

    static string Text(object? value) => value switch
    {
        null => "null",
        UVPosition cell => $"{cell.U}:{cell.V}",
        Array list => $"[{string.Join(", ", list.Cast<object?>().Select(Text))}]",
        _ => $"{value}",
    };

    public void Dispose()
    {
        foreach (var listener in _listening) listener.Dispose();
    }
}
