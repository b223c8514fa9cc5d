using Halvex.Tests.Records;
using Tavrik.Functions;

namespace Tavrik.Tests.App;

public class EveryRecordTests : EveryRecord<DialogSequenceInfo>
{
    // These records hold others of the model, which are known once the content is loaded.
    public EveryRecordTests() => _ = Content.Game;
}
