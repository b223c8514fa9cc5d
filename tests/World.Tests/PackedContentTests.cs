/*
 * Loads the packed tables and texts in a second copy of the game's assemblies, whose static fields
 * no other test has touched. Both calls must go through the same OtherProcess, since the keys are
 * read from what the first one loaded.
 */
using System.Reflection;
using System.Runtime.Loader;
using Halvex;
using Tavrik.Data;
using Tavrik.Model;

namespace Tavrik.Tests;

public class PackedContentTests
{
    [Fact]
    public void AProcessThatHasNeverSeenTheSourcesLoadsThem()
    {
        var process = new OtherProcess();
        process.Call(typeof(GameContent), nameof(GameContent.Load), Content.Tables, Content.Texts);

        // The cast works because framework types are shared by both copies. A PetInfo from the
        // other copy couldn't be cast.
        var pets = (IEnumerable<string>)process.Call(typeof(DataStorage), nameof(DataStorage.GetKeys), [typeof(PetInfo)])!;
        Assert.Equal(12, pets.Count());
    }

    /// <summary>Loads the game's assemblies a second time. They have their own static fields, as in another process.</summary>
    sealed class OtherProcess : AssemblyLoadContext
    {
        public object? Call(Type type, string method, params object[] arguments) =>
            Own(type).GetMethod(method)!.Invoke(null, arguments);

        public object? Call(Type type, string method, Type[] of) =>
            Own(type).GetMethod(method)!.MakeGenericMethod([.. of.Select(Own)]).Invoke(null, null);

        protected override Assembly? Load(AssemblyName name)
        {
            var file = Path.Combine(AppContext.BaseDirectory, name.Name + ".dll");
            // For null, the default context provides the assembly, as it does for the framework.
            return File.Exists(file) ? LoadFromAssemblyPath(file) : null;
        }

        Type Own(Type type) => LoadFromAssemblyName(type.Assembly.GetName()).GetType(type.FullName!, throwOnError: true)!;
    }
}
