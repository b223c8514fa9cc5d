/*
 * Runs the checks inherited from EveryRecord with GameData as its type argument.
 */
using Halvex.Tests.Records;
using Tavrik.Model;

namespace Tavrik.Tests.Records;

public class EveryRecordTests : EveryRecord<GameData>;
