/*
 * Fills the secret fields of many random records with a known text, sends them to a state monitor
 * on several paths, and searches everything the listener received for that text. HideSecrets
 * plants the text and SendToMonitor passes each record on. A last log line marks the end of the
 * traffic, so that the search doesn't start too early. Another test checks that a monitor only
 * exists in developer mode.
 */
using System.Collections;
using System.Text;
using CsCheck;
using Halvex;
using Halvex.EngineVuz;
using Halvex.Tests.Monitoring;
using Halvex.Tests.Records;
using Halvex.Vuz.Mapping;
using Halvex.Vuz.VirtualDom;
using StateMonitoring;
using Tavrik.SubSystems;

namespace Tavrik.Tests;

public class MonitorTests : GameTest
{
    /// <summary>
    /// Both consist of characters that JSON doesn't escape, so they would appear in the received
    /// bytes exactly as written here.
    /// </summary>
    const string Secret = "bamboo-in-the-cellar", Last = "that was all";

    readonly Listener _listener = new(PacketFormats.Json);

    [Fact]
    public void NoSecretReachesTheMonitor()
    {
        // The listener only works when it is updated, so this has to come before waiting for the
        // monitor's login.
        Theatre.Stepped += _listener.Update;
        LogIn();
        var monitor = new StateMonitor(VuzTree.Global, VuzMapper.Global, EngineVuzApplication.UpdateAction)
        {
            PacketFormat = PacketFormats.Json, LoginPort = _listener.EndPoint.Port, LogVuzEnabled = true,
        };
        EngineVuzApplication.Instance!.SetMonitor(monitor);
        Until(() => monitor.IsLoggedIn);

        var hidden = new HideSecrets();
        var records = new RandomRecords();
        foreach (var type in ObjectType.Families.SelectMany(family => family.TypeInfos).OfType<ClassTypeInfo>()
            .Where(info => info.Type.IsDefined(typeof(RecordAttribute), false)).Select(info => info.Type).ToList())
            for (var i = 0; i < 5; i++) SendToMonitor(type.Name, hidden.In(records.Of(type).Single()));
        VuzTree.Global.SetData("Account.Own.Word", Secret);
        // These actions would send a user's name to the servers, in a field that isn't secret. That is why the servers are stopped first.
        StopServers();
        // The actions are found by their type and path, so one that is added to Rexes later with
        // two texts under Account is tested without a change here.
        foreach (var action in typeof(Rexes).GetFields().Select(field => field.GetValue(null)).OfType<VuzAction<string, string>>()
            .Where(action => action.Path[0].Key == "Account"))
            action.Invoke(Secret, Secret);
        // Asked for after all records were sent, so the answer also covers what the tree has
        // stored.
        _listener.RequestState();
        Until(() => _listener.State.Count == 2);
        Logs.LogInfo(Last);
        Until(() => _listener.Log.Contains($"\"{Last}\""));

        // Without enough planted secrets, finding none would prove nothing.
        Assert.True(hidden.Count > 100);
        var bytes = Encoding.UTF8.GetString(_listener.Bytes);
        // Shows that sent text can be found in the bytes in plain form, which the search for the
        // secret relies on.
        Assert.Contains(Last, bytes);
        var at = bytes.IndexOf(Secret, StringComparison.Ordinal);
        // On failure, the message shows up to 300 characters before the secret, enough to
        // recognise the record and field it came from.
        Assert.True(at < 0, at < 0 ? "" : bytes[Math.Max(0, at - 300)..(at + 50)]);
    }

    [Fact]
    public void OnlyDevelopersAreWatched()
    {
        LogIn();
        Assert.Null(EngineVuzApplication.Instance!.Monitor);
        DeveloperMode.IsOn = true;
        Theatre.Scenes.Load(AppSubSystem.BeginScene);
        Until(() => EngineVuzApplication.Instance.Monitor != null);
    }

    // Sends a record to the monitor in every possible way.
    static void SendToMonitor(string name, object record)
    {
        Logs.LogInfo(record);
        Logs.AddNetworkLog(LogMessageType.Info, NetworkDirection.Upload, name, null, record);
        VuzTree.Global.SetData($"Test.{name}", record);
        // Other records can contain parts of the stage, whose fields can't be published.
        if (record.GetType().Assembly == typeof(Model.GameData).Assembly) VuzTree.Global.SetDataDeep($"Test.{name}.Deep", record);
        VuzTree.Global.DoAction($"Test.{name}", record);
    }

    /// <summary>Sets all secret fields of a record to the secret text, and also those of the records in it.</summary>
    sealed class HideSecrets
    {
        public int Count { get; private set; }

        /// <summary>
        /// Changes the object in place and returns it, so the call can be nested. Lists are
        /// searched item by item, records field by field. A secret field is overwritten without
        /// looking into it and has to accept a string.
        /// </summary>
        public object In(object value)
        {
            if (value is IList list) foreach (var item in list) Visit(item);
            else if (ObjectType.GetClassTypeInfo(value.GetType()) is { } info)
                foreach (var field in RecordFields.Of(value.GetType()))
                    if (!info.SecretFields.Contains(field.Name)) Visit(field.GetValue(value));
                    else
                    {
                        field.SetValue(value, Secret);
                        Count++;
                    }
            return value;

            void Visit(object? part)
            {
                // Only lists and records are followed; null and simple values end the search.
                if (part is IList || part?.GetType().IsDefined(typeof(RecordAttribute), false) == true) In(part);
            }
        }
    }

    public override void Dispose()
    {
        // The base class shuts down first, so the listener is still there while that happens.
        base.Dispose();
        _listener.Stop();
    }
}
