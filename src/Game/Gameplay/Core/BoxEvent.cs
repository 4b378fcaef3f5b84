/*
 * Gives handlers one shape for news about a note's box, which may be null.
 */
using Lanternfall.Game.Notes;

namespace Lanternfall.Game.Gameplay;

public delegate void BoxEvent(BoxBase? box);
