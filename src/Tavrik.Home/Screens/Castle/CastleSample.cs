/*
 * Ties the castle page to the name "castle" for SubPageSample.
 */
namespace Tavrik;

sealed class CastleSample() : SubPageSample<Gui_PageCastleBehavior>("castle");
