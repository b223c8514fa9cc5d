using Halvex.Tests.Records;
using Tavrik.Functions;

namespace Tavrik.Tests.App;

public class EveryRecordTests : EveryRecord<DialogSequenceInfo>;
