/*
 * Runs the tests inherited from EveryRecord, once for Dish and once for ErrorResult.
 */
using Halvex.Tests.Menu;
using Halvex.Tests.Records;

namespace Halvex.Tests.Types;

public class EveryRecordTests : EveryRecord<Dish>;

public class EveryFrameworkRecordTests : EveryRecord<ErrorResult>;
