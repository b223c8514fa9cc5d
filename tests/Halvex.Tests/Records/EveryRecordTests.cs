/*
 * Applies the inherited record tests to the assembly that contains Dish.
 */
using Halvex.Tests.Menu;

namespace Halvex.Tests.Records;

public class EveryRecordTests : EveryRecord<Dish>;
