"""From recipes to the files under content/sprites."""
