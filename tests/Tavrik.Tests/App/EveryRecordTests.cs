using Halvex.Tests.Records;
using Tavrik.Functions;

namespace Tavrik.Tests.App;

public class EveryRecordTests : EveryRecord<DialogSequenceInfo>
{
    // These records can contain others of the model, which are only registered when the content is loaded.
    public EveryRecordTests() => _ = Content.Game;
}
